import { expect, test } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { phoneText } from './addressText';

test.each([
  ['971501234567', '+971 501234567'],
  ['0501234567', '+971 501234567'],
  ['00971501234567', '+971 501234567'],
  ['96550012345', '+965 50012345'],
  // A country without a shop
  ['447911123456', '+447911123456'],
  ['+447911123456', '+447911123456'],
])('%s is shown with one dialling code', async (phoneNumber, text) => {
  await LocaleService.setLocale({ country: 'ae' });
  expect(phoneText({ phoneNumber })).toBe(`\u2066${text}\u2069`);
});
