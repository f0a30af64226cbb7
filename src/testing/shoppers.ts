import { savedCartOf } from '../../sandbox/cart/savedCarts';
import { messagesOf } from '../../sandbox/messages/messages';
import { accountsOf } from '../../sandbox/people/accounts';
import { sandbox } from './sandbox';

/** Shoppers for signing in, named after their peculiarities. */
export { cast, shoppers } from '../../sandbox/catalogue/shoppers';

/** A shopper's present data at the back ends. */
export const accountOf = ({ id }: { id: string }) =>
  accountsOf(sandbox.shared).find((account) => account.id === id)!;

/** Text messages and e-mails to shoppers. */
export const sentMessages = () => messagesOf(sandbox.shared);

/** The code in the last message to a number, which is written with its dialling code. */
export const codeSentTo = (number: string): string => {
  const message = sentMessages().findLast(({ to }) => to === `+${number}`);
  return /\d{5}$/.exec(message?.text ?? '')?.[0] ?? '';
};

/** The sign-in page's answer about one of the people at Facebook or Apple. */
export async function socialIdentity(provider: 'facebook' | 'apple', email: string) {
  const answer = await fetch(`/svc/social/${provider}`, { method: 'POST', body: JSON.stringify({ email }) });
  return answer.json();
}

/** True when a basket from another device is waiting. */
export const hasBasket = ({ email }: { email: string }): boolean => savedCartOf(email).length > 0;
