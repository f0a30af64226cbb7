import { passwordRule } from '../catalogue/shoppers';
import { type World, worldState } from '../world';
import { type Account, findAccount } from './accounts';
import { signInSessionsOf } from './signInSessions';
import { tokensOf } from './tokens';

const keysOf = worldState('password keys', () => new Map<string, string>());

/** Creates the key for a new password. It works once, in a link in an e-mail. */
export function issuePasswordKey(world: World, { email }: Account): string {
  const key = crypto.randomUUID();
  keysOf(world).set(key, email);
  return key;
}

/** Stores a new password. Nobody stays signed in with the old one, not even where it was changed. */
export function savePassword(world: World, account: Account, password: string): void {
  account.password = password;
  tokensOf(world).revoke(account.email);
  signInSessionsOf(world).revoke(account.email);
}

/** After a password that is too weak, the key can be used again. */
export function resetPassword(world: World, key: string, password: string): 'done' | 'no key' | 'weak' {
  const account = findAccount(world, keysOf(world).get(key));
  if (!account) return 'no key';
  if (!passwordRule.test(password)) return 'weak';
  keysOf(world).delete(key);
  savePassword(world, account, password);
  return 'done';
}
