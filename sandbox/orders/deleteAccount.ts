import { type Account, accountsOf } from '../people/accounts';
import { reasonsForDeletion } from '../people/reasonsForDeletion';
import type { World } from '../world';
import { canDeleteAccount } from './canDeleteAccount';

/** Deletes the account, or tells why not. */
export function deleteAccount(
  world: World,
  account: Account,
  { password, reasonCode }: { password?: string; reasonCode?: string },
): 'open orders' | 'wrong password' | 'unknown reason' | undefined {
  if (!canDeleteAccount(world, account)) return 'open orders';
  if (password !== account.password) return 'wrong password';
  if (!reasonsForDeletion.some((one) => one.reasonCode === reasonCode)) return 'unknown reason';
  const accounts = accountsOf(world);
  accounts.splice(accounts.indexOf(account), 1);
  return undefined;
}
