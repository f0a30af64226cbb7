import type { Cart } from '@/features/cart/models/Cart';
import { tendersOf } from '@/features/cart/models/tenders';
import type { Points } from '@/features/payment/Checkout';
import type { Loyalty } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import { payableByPoints } from './payWithPoints';

type Member = Pick<Loyalty, 'pointsAvailable' | 'conversionRate' | 'maximumRedeemablePoints'>;

/** How many points can pay for the basket: limited by the balance, the order limit and the basket's value. */
export function pointsIn(cart: Cart, member: Member): Points | undefined {
  const { pointsAvailable: available, conversionRate: worth } = member;
  if (worth <= 0) return undefined;
  const { maximumRedeemablePoints: limit = isHybris ? available : 0 } = member;
  const used = tendersOf(cart).find(({ kind }) => kind === 'points')?.amount ?? 0;
  // Rounded first, because 2.9 / 0.1 comes to slightly less than 29.
  const needed = Math.floor(roundAmount((payableByPoints(cart) + used) / worth, 6));
  const most = Math.min(available, limit, needed);
  return most > 0 || used > 0 ? { available, worth, most, used } : undefined;
}
