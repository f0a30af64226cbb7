import { expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AuthService } from '../services/AuthService';

test('an empty customer record is not saved with the new number', async () => {
  await I18nService.init();
  startStore();
  const { layla } = shoppers;
  await AuthService.enter(await AuthService.password(layla.email, layla.password));
  const before = { ...accountOf(layla) };
  sandbox.shared.faults.push({ path: '/customers/', times: 1, delay: 0, failure: 'empty' });
  const sending = AuthService.sendCode({ mobileNumber: '501112299', purpose: 'PROFILE' });
  await sending.catch(() => {});
  expect(accountOf(layla)).toEqual(before);
  await expect(sending).rejects.toThrow();
});
