import type { Cart } from '../../../cart/Cart';
import { cardsOf } from '../../../payment/cards';
import { isOutside } from '../../../payment/payments';
import { payBy, paymentStateOf } from '../../../payment/tenders';
import type { World } from '../../../world';

/** Selects the preferred card for a cart that is being paid, until another way is chosen. */
export function preselect(world: World, cart: Cart): void {
  if (!cart.delivery) return;
  if (cart.tenders.some(isOutside) || paymentStateOf(world, cart).left <= 0) return;
  const good = cardsOf(world, cart.owner ?? '').filter(({ expires }) => expires.getTime() > Date.now());
  const card = good.find(({ isDefault }) => isDefault) ?? good[0];
  if (card) payBy(world, cart, 'card', card);
}
