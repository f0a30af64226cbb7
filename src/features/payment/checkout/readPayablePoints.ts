import type { Cart } from '@/features/cart/models/Cart';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import type { Loyalty } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import type { Points } from './Checkout';

type Member = Pick<Loyalty, 'pointsAvailable' | 'pointWorth' | 'maximumRedeemablePoints' | 'okToRedeem'>;

type Payable = Pick<Cart, 'totalPrice'> & { cartPricing?: { fulfillmentTotal: { value: number } } };

/** Points pay for goods, but not for delivery where the cart names its cost. */
const getPointsPayableTotal = ({ totalPrice, cartPricing }: Payable): number =>
  Math.max(0, totalPrice.value - (cartPricing?.fulfillmentTotal.value ?? 0));

/** Points that can pay for a cart, limited by the balance, the order limit and the cart's value. */
export function readPayablePoints(cart: Cart, member: Member): Points | undefined {
  const { pointWorth: pointValue } = member;
  const available = member.okToRedeem === false ? 0 : (member.pointsAvailable ?? 0);
  if (pointValue <= 0) return undefined;
  const { maximumRedeemablePoints: orderLimit = isHybris ? available : 0 } = member;
  const used = getTendersAndCodes(cart).find(({ kind }) => kind === 'points')?.amount ?? 0;
  const payable = roundAmount(getPointsPayableTotal(cart) + used);
  // Not in whole points, nor in hundredths: the smallest coin would be left where a point is worth more than one rupee.
  const neededPoints = roundAmount(payable / pointValue, 4);
  const maximum = Math.min(available, orderLimit, neededPoints);
  return maximum > 0 || used > 0 ? { pointValue, maximum, used, payable } : undefined;
}
