import type { Cart } from '../cart/Cart';
import { type PricedCart, priceCart } from '../cart/priceCart';
import { withBonus } from '../loyalty/points';
import { bonusOf } from '../loyalty/tiers';
import { findOrder } from '../orders/orders';
import { findAccount } from '../people/accounts';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { isOutside, type Means, partsOf } from './payments';
import { meansOf, type WayName, waysFor } from './waysToPay';

/** Prices for the cart's owner, whose tier may earn more. An order keeps the prices at which it was placed. */
export function pricedFor(world: World, cart: Cart): PricedCart {
  const account = findAccount(world, cart.owner);
  const order = findOrder(world, cart.order);
  const priced = priceCart(cart, (order ?? account)?.groups);
  return { ...priced, loyaltyPoints: withBonus(priced.loyaltyPoints, bonusOf(account)) };
}

/** What wallet, credit, points and the like pay of a cart, and the rest for the chosen way to pay. */
export function paymentStateOf(world: World, cart: Cart) {
  const priced = pricedFor(world, cart);
  const { total, cashFee } = priced;
  const order = findOrder(world, cart.order);
  if (order) {
    const [outside, payments] = [true, false].map((is) =>
      order.payments.filter((one) => isOutside(one) === is),
    );
    return { priced, cashFee, payments, left: outside.reduce((sum, { amount }) => sum + amount, 0) };
  }
  const shopTenders = cart.tenders.filter((tender) => !isOutside(tender));
  return {
    ...partsOf(world, shopTenders, { total, country: cart.country, owner: cart.owner }),
    priced,
    cashFee,
  };
}

/** The chosen way to pay; a card until another one is chosen. */
export const chosenWay = ({ tenders }: Cart): WayName => tenders.find(isOutside)?.way ?? 'card';

/** Chooses the way to pay the rest. A card may bring its own discount. Cash costs its fee until another way is chosen. */
export function payBy(
  world: World,
  cart: Cart,
  way: WayName,
  card: { bin?: string; token?: string } = {},
): void {
  const offeredWay = waysFor(cart, paymentStateOf(world, cart)).find(({ name }) => name === way);
  if (!offeredWay?.isOpen) throw new Refusal('not that way to pay');
  const kind = meansOf(way);
  cart.tenders = [...cart.tenders.filter((tender) => !isOutside(tender)), { kind, way, card: card.token }];
  cart.cardBin = kind === 'card' ? card.bin : '';
  cart.version += 1;
}

/** Wallet, credit and points pay first, as much as possible without an amount. */
export function payFrom(cart: Cart, kind: Means, isUsed: boolean, amount?: number): void {
  const others = cart.tenders.filter((tender) => tender.kind !== kind);
  cart.tenders = isUsed ? [...others, { kind, amount }] : others;
  cart.version += 1;
}
