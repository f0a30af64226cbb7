/*
 * Deletes a sandbox shopper's account, first with a wrong password and a wrong reason, then with
 * the right ones, and checks that its password no longer opens it. The refused attempts have to
 * come first, because the account is gone after the last call.
 */
import { expect, test, vi } from 'vitest';
import { isWrongPassword } from '@/api/isWrongPassword';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { AuthService } from './AuthService';
import { deleteAccount, loadDeletionReasons } from './deleteAccount';

test('deleting an account needs the password and one of the offered reasons', async () => {
  // Calls that still run when the account is gone end the session.
  vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
  await I18nService.init();
  startStore();
  const { email, password } = shoppers.newcomer;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const offered = await loadDeletionReasons();
  // Only Hybris has a list of reasons. The other root gets an empty one, so the next line falls
  // back to a fixed code.
  expect(offered.length > 0).toBe(isHybris);
  const { reasonCode } = offered[0] ?? { reasonCode: 'PRIVACY' };

  await expect(deleteAccount('Wrong2024', reasonCode)).rejects.toSatisfy(isWrongPassword);
  await expect(deleteAccount(password, 'NONE')).rejects.toThrow();
  await deleteAccount(password, reasonCode);
  await expect(AuthService.signInWithPassword(email, password)).rejects.toThrow();
});
