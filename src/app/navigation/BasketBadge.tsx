import { useSelector } from 'react-redux';
import { CountBadge } from '@/components/text/CountBadge';
import { CartSelector } from '@/features/cart/state/CartSelector';

/** The number of pieces in the basket. */
export function BasketBadge() {
  return <CountBadge count={useSelector(CartSelector.getBasketCount)} testID="basketBadge" />;
}
