import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readReturns } from './readReturns';

beforeAll(() => I18nService.init());

test('a return with an unknown stage shows no progress, but its status and explanation in words', () => {
  const internalAttributes = {
    stageCode: '7',
    statusKey: 'RETURN_HELD',
    shortMessage: 'Please wait<br/>We call you.',
  };
  const [view] = readReturns({ records: [{ id: '1', internalAttributes }] });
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
  const keys = readReturns({ records }).flatMap(({ items }) => items.map(({ key }) => key));
  expect(new Set(keys).size).toBe(2);
});
