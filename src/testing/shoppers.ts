import { savedCartOf } from '../../sandbox/cart/savedCarts';
import { messagesOf } from '../../sandbox/messages/messages';
import { accountsOf } from '../../sandbox/people/accounts';
import { sandbox } from './sandbox';

/** People to sign in as, by what is particular about them. */
export { cast, shoppers } from '../../sandbox/catalogue/shoppers';

/** What the back ends hold of somebody now. */
export const accountOf = ({ id }: { id: string }) =>
  accountsOf(sandbox.shared).find((account) => account.id === id)!;

/** What shoppers were sent, by text message and e-mail. */
export const sentMessages = () => messagesOf(sandbox.shared);

/** The code in the last message to a number, which is written with its dialling code. */
export const codeSentTo = (number: string): string => {
  const message = sentMessages().findLast(({ to }) => to === `+${number}`);
  return /\d{5}$/.exec(message?.text ?? '')?.[0] ?? '';
};

/** What the sign-in page of Facebook or Apple hands over for one of its people. */
export async function socialIdentity(provider: 'facebook' | 'apple', email: string) {
  const answer = await fetch(`/svc/social/${provider}`, { method: 'POST', body: JSON.stringify({ email }) });
  return answer.json();
}

/** Something waits for them from another device. */
export const hasBasket = ({ email }: { email: string }): boolean => savedCartOf(email).length > 0;
