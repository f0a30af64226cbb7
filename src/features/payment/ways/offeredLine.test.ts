import { beforeAll, expect, test } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { offeredLine } from './offeredLine';

beforeAll(() => I18nService.init());

const FACTS = { worth: 100, cashFee: 10, isBarredFromCash: false, isCollected: false };
const mode = (code: string, enabled: boolean, lowerThreshold = 0, threshold = 0) => ({
  code,
  enabled,
  lowerThreshold,
  threshold,
});

test.each([
  ['costs its fee', true, {}, 'A fee of AED\u00a010 is added'],
  ['is free without one', true, { cashFee: 0 }, ''],
  ['needs somebody at the door', false, { isCollected: true }, 'Not available when you collect in store'],
  [
    'is first of all not for everything, then for every place',
    false,
    { isCollected: true, isBarredFromCash: true },
    isHybris ? 'Not available when you collect in store' : 'Some of these products can’t be paid in cash',
  ],
  ['is not taken everywhere', false, { isCashlessPoint: true }, 'Not available at this collection point'],
  ['can be closed for all', false, { isCashBlocked: true, isCollected: true }, 'Currently not available'],
  [
    'is not for everything',
    false,
    { isBarredFromCash: true, worth: 9999 },
    isHybris ? 'Not available for these products' : 'Some of these products can’t be paid in cash',
  ],
  ['is not taken by vendors', false, { isFromVendors: true }, 'Not available for these products'],
  ['has a limit', false, { worth: 2500.01 }, 'Available for orders up to AED\u00a02,500'],
  ['is closed at its limit for another reason', false, { worth: 2500 }, 'Currently not available'],
])('cash %s', (_, enabled, facts, line) => {
  expect(offeredLine(mode(wayCodes.COD, enabled, 0, 2500), { ...FACTS, ...facts })).toBe(line);
});

test.each([
  [49.99, 'For orders from AED\u00a050'],
  [50, 'Currently not available'],
  [5000.01, 'For orders up to AED\u00a05,000'],
])('instalments that are closed for an order of %d say why', (worth, line) => {
  const tabby = mode(wayCodes.TABBY_INSTALLMENT, false, 50, 5000);
  expect(offeredLine(tabby, { ...FACTS, worth })).toBe(line);
});
