import { expect, it } from 'vitest';
import { paymentModes } from '@/features/orders/waysToPay';
import { reportedMode } from './reportedMode';

const { COD, CREDIT_CARD } = paymentModes;

it.each([
  [['giftCard', 'giftCard'], 50, COD, 'mixed_cod'],
  [['points'], 50, CREDIT_CARD, 'mixed_prepaid'],
  [['wallet'], 0, CREDIT_CARD, 'wallet'],
  [['points'], 0, CREDIT_CARD, 'ovanti_points'],
  [['voucher', 'points'], 0, CREDIT_CARD, 'mixed'],
] as const)('%s with %d left to pay by %s is reported as %s', (kinds, total, mode, word) => {
  expect(
    reportedMode(
      kinds.map((kind) => ({ kind })),
      total,
      mode,
    ),
  ).toBe(word);
});
