import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import { receiptView } from './receiptView';

beforeAll(() => I18nService.init());

const amounts = (tax: string) => ({
  amountDetails: {
    amountDetailsList: [
      { key: 'Subtotal', value: '20,950.00' },
      { key: 'VAT', value: tax },
      { key: 'Total', value: '22,000.00' },
    ],
  },
});
const view = (json: object) => receiptView(readModel(Receipt, json));
const valuesOf = (json: object) => view(json).summary.map(({ value }) => value);

test.each([
  ['a tax of more than a thousand', '1,050.00', ['AED 1,050']],
  ['a tax with coins', '5.50', ['AED 5.5']],
  ['no tax', '0.00', ['']],
  ['a tax in words', 'none', ['']],
])('the summary of a receipt with %s', (_, tax, taxTexts) => {
  expect(valuesOf({ currencyCode: 'AED', totalQuantity: 2, ...amounts(tax) })).toEqual([
    '2',
    'AED 20,950.00',
    ...taxTexts,
    'AED 22,000.00',
  ]);
});

test('a receipt with status 3 is titled as a return, others as a purchase', () => {
  const titles = (statusCode: number) => {
    const { summaryTitle, paymentTitle } = view({ statusCode });
    return [summaryTitle, paymentTitle];
  };
  expect(titles(3)).toEqual(['myAccount:returnSummary', 'myAccount:refundDetails']);
  expect(titles(4)).toEqual(['myAccount:purchaseSummary', 'myAccount:paymentDetails']);
});

test('missing facts of a receipt are left out', () => {
  expect(view({})).toMatchObject({ summary: [], payments: [], loyalty: [], footer: [], total: undefined });
  expect(valuesOf({ amountDetails: {} })).toEqual([]);
  const amountDetailsList = [{}, {}, { value: '5' }];
  expect(view({ amountDetails: { amountDetailsList } }).total?.key).toBe('Total');
});

test.each([
  ['31/12/2025 at 6 pm', '31/12/2025 at 6 pm'],
  ['2025-12-31T18:30:00', '31 Dec 2025, 6:30 pm'],
  [Date.parse('2025-12-31T18:30:00'), '31 Dec 2025, 6:30 pm'],
])('the time %s of a purchase reads "%s"', (orderDateTime, text) => {
  expect(readModel(Receipt, { orderDateTime }).orderDateTime).toBe(text);
});
