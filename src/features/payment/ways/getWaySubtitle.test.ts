import { beforeAll, expect, test } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { getOfferedName, getWaySubtitle } from './getWaySubtitle';

beforeAll(() => I18nService.init());

const FACTS = { orderValue: 100, total: 100, cashFee: 10, isBarredFromCash: false, isCollected: false };
const way = (code: string, enabled: boolean, lowerThreshold = 0, threshold = 0) => ({
  code,
  enabled,
  lowerThreshold,
  threshold,
});

test.each([
  ['shows its fee', true, {}, 'A fee of AED\u00a010 is added'],
  ['shows nothing without a fee', true, { cashFee: 0 }, ''],
  ['needs a delivery', false, { isCollected: true }, 'Not available when you collect in store'],
  [
    'shows only the first reason when there are two',
    false,
    { isCollected: true, isBarredFromCash: true },
    isHybris ? 'Not available when you collect in store' : 'Some of these products can’t be paid in cash',
  ],
  ['is not taken at all points', false, { isCashlessPoint: true }, 'Not available at this collection point'],
  ['can be switched off', false, { isCashBlocked: true, isCollected: true }, 'Currently not available'],
  [
    'is not available for some products, whatever they cost',
    false,
    { isBarredFromCash: true, orderValue: 9999 },
    isHybris ? 'Not available for these products' : 'Some of these products can’t be paid in cash',
  ],
  ['is not available for vendors’ goods', false, { isFromVendors: true }, 'Not available for these products'],
  [
    'shows its limit when exceeded',
    false,
    { orderValue: 2500.01 },
    'Available for orders up to AED\u00a02,500',
  ],
  [
    'does not show its limit to an order exactly at it',
    false,
    { orderValue: 2500 },
    'Currently not available',
  ],
])('cash %s', (_, enabled, facts, line) => {
  expect(getWaySubtitle(way(wayCodes.COD, enabled, 0, 2500), { ...FACTS, ...facts })).toBe(line);
});

test('cash shows its fee under either of its codes', () => {
  expect(getWaySubtitle(way('COD', true), FACTS)).toBe('A fee of AED\u00a010 is added');
});

test.each([
  [49.99, 'For orders from AED\u00a050'],
  [50, 'Currently not available'],
  [5000.01, 'For orders up to AED\u00a05,000'],
])('instalments that are not available for an order of %d say why', (orderValue, line) => {
  const tabby = way(wayCodes.TABBY_INSTALLMENT, false, 50, 5000);
  expect(getWaySubtitle(tabby, { ...FACTS, orderValue, total: orderValue + 10 })).toBe(line);
});

test.each([
  ['costs too little', { orderValue: 999, total: 999 }, 'For orders from AED\u00a01,000'],
  [
    'has too little left to pay after a gift card',
    { orderValue: 1200, total: 900 },
    'For orders from AED\u00a01,000',
  ],
  ['is refused for another reason', { orderValue: 1200, total: 1200 }, 'Currently not available'],
])('payments in parts say why they are not available for an order that %s', (_, amounts, line) => {
  for (const code of [wayCodes.EMI, wayCodes.TABBY_INSTALLMENT])
    expect(getWaySubtitle(way(code, false, 1000), { ...FACTS, ...amounts })).toBe(line);
});

test.each([
  [wayCodes.WALLET, 'Jio'],
  [wayCodes.PAYPAL, 'PayPal'],
])('%s has the back end’s name only where the shop has none', (code, name) => {
  expect(getOfferedName({ ...way(code, true), name: 'Jio' })).toBe(name);
});
