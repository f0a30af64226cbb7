import { expect, it } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import { getReportedWay } from './tenderWays';

const { COD, CREDIT_CARD } = wayCodes;

it.each([
  [['giftCard', 'giftCard'], 50, COD, 'mixed_cod'],
  [['points'], 50, CREDIT_CARD, 'mixed_prepaid'],
  [['wallet'], 0, CREDIT_CARD, 'wallet'],
  [['points'], 0, CREDIT_CARD, 'ovanti_points'],
  [['voucher', 'points'], 0, CREDIT_CARD, 'mixed'],
] as const)('%s with %d left to pay by %s is reported as %s', (kinds, total, wayCode, word) => {
  expect(
    getReportedWay(
      kinds.map((kind) => ({ kind })),
      total,
      wayCode,
    ),
  ).toBe(word);
});
