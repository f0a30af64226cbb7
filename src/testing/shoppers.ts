import { savedCartOf } from '../../sandbox/cart/savedCarts';
import { messagesOf } from '../../sandbox/messages/messages';
import { accountsOf } from '../../sandbox/people/accounts';
import { sandbox } from './sandbox';

/** Shoppers who can sign in, named after their special features. */
export { cast, shoppers } from '../../sandbox/catalogue/shoppers';

/** The shopper's current data in the back ends. */
export const accountOf = ({ id }: { id: string }) =>
  accountsOf(sandbox.shared).find((account) => account.id === id)!;

/** Text messages and e-mails to shoppers. */
export const sentMessages = () => messagesOf(sandbox.shared);

/** The code in the last message to a number, which includes the dialling code. */
export const codeSentTo = (number: string): string => {
  const message = sentMessages().findLast(({ to }) => to === `+${number}`);
  return /\d{5}$/.exec(message?.text ?? '')?.[0] ?? '';
};

/** The response of Facebook's or Apple's sign-in page for this person. */
export async function socialIdentity(provider: 'facebook' | 'apple', email: string) {
  const answer = await fetch(`/svc/social/${provider}`, { method: 'POST', body: JSON.stringify({ email }) });
  return answer.json();
}

/** Whether the shopper has a basket from another device. */
export const hasBasket = ({ email }: { email: string }): boolean => savedCartOf(email).length > 0;
