import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { membershipAfterOrder } from './membershipAfterOrder';

const order = isHybris
  ? {
      subTotal: { value: 1000 },
      thresholdValueForQualifyingTrxn: 200,
      totalLoyaltyPoints: 50,
      loyaltyMemberData: {
        tierStatus: 'SILVER',
        pendingTranxCount: 2,
        processedTranxCount: 2,
        isCBCCUser: false,
      },
    }
  : {
      cartPricing: { subtotal: { amount: 1000 } },
      thresholdValueForQualifyingTrxn: 200,
      internalAttributes: {
        LOYALTY_TIER_DETAILS: {
          tierStatus: 'SILVER',
          pendingTranxCount: 1,
          processedTranxCount: 3,
          basePoints: 50,
          isCBCCUser: false,
        },
      },
    };

test('an order has the same effect on a membership when numbers and flags are written as texts', () => {
  const asTexts = JSON.parse(JSON.stringify(order), (_key, value) =>
    typeof value === 'object' ? value : String(value),
  );
  for (const json of [order, asTexts]) {
    expect(membershipAfterOrder(json)).toMatchObject({
      points: 50,
      bonus: 0,
      processed: 3,
      pending: 1,
      isQualifying: true,
      isCardHolder: false,
    });
  }
});
