import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { membershipAfterOrder } from './membershipAfterOrder';

const member = {
  tierStatus: 'SILVER',
  nextTierName: 'GOLD',
  pendingTranxCount: isHybris ? '2' : '1',
  processedTranxCount: isHybris ? '9' : '10',
};

test('numbers that come as texts count like numbers', () => {
  const order = isHybris
    ? {
        subTotal: { value: '1000' },
        thresholdValueForQualifyingTrxn: '200',
        totalLoyaltyBasePoints: '0',
        totalLoyaltyPoints: '50',
        loyaltyMemberData: member,
      }
    : {
        cartPricing: { subtotal: { amount: '1000' } },
        attributes: { thresholdValueForQualifyingTrxn: '200' },
        internalAttributes: { LOYALTY_TIER_DETAILS: { ...member, basePoints: '0', totalPoints: '50' } },
      };
  expect(membershipAfterOrder(order)).toMatchObject({
    isQualifying: true,
    pending: 1,
    processed: 10,
    points: 50,
  });
});
