/*
 * Feeds hand-made records to readReturns and checks the views for gaps and odd input: an unknown
 * stage, articles without a number, and dialling codes in several forms.
 */
import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { readReturns } from './readReturns';

beforeAll(async () => {
  await I18nService.init();
  LocaleService.setLocale({ country: 'kw' });
});

test('a return with an unknown stage shows no progress, but its status and explanation in words', () => {
  const internalAttributes = {
    stageCode: '7',
    statusKey: 'RETURN_HELD',
    shortMessage: 'Please wait<br/>We call you.',
  };
  const [view] = readReturns({ records: [{ id: '1', internalAttributes }] });
  // A stage of 7 isn't below 3, so withdrawing is off whatever the configuration says. The break
  // in the message parts title from text.
  expect(view).toMatchObject({
    segments: [],
    status: 'Return held',
    note: { title: 'Please wait', text: 'We call you.' },
    mayWithdraw: false,
  });
});

test('articles of two returns differ, even without a number', () => {
  const records = ['1', '2'].map((id) => ({
    id,
    internalAttributes: { productDetails: [{ productId: 'L' }] },
  }));
  // The keys fall back to "1/0/L" and "2/0/L": the return's id, the article's index and the
  // product.
  const keys = readReturns({ records }).flatMap(({ items }) => items.map(({ key }) => key));
  expect(new Set(keys).size).toBe(2);
});

test.each([
  ['965', '51112233'],
  ['+965', '51112233'],
  ['KW', '+96551112233'],
  ['965', '96551112233'],
])('the courier’s phone number is readable, whatever its dialling code is like (%s, %s)', (code, number) => {
  const address = { phonePrimaryCountryCode: code, phonePrimaryNumber: number };
  const [view] = readReturns({ records: [{ id: '1', internalAttributes: { address } }] });
  // U+2066 and U+2069 isolate the number, so it keeps its left-to-right order inside Arabic text.
  expect(view.address).toEqual(['\u2066+965 51112233\u2069']);
});
