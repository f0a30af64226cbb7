import type { Cart } from '../cart/Cart';
import { find, special } from '../catalogue/catalogue';
import { choice, off } from '../service';
import type { World } from '../world';

/** Switches of the delivery, for both back ends. The panel shows them with the commerce gateway. */
export const deliverySwitches = [
  choice(
    'largeItems',
    'Large items come',
    'on a chosen day',
    'on no day',
    'by courier',
    'on a day agreed later',
  ),
  off('crossBorder', 'Orders are sent from another country'),
];

export const howLargeItemsCome = (world: World): string =>
  world.settingsOf('commerce').switches.largeItems ?? 'on a chosen day';

/** Tells whether the cart is sent from abroad: it may only hold the article that comes from there. */
export const isFromAbroad = (world: World, { lines }: Cart): boolean =>
  world.settingsOf('commerce').switches.crossBorder === 'on' ||
  (lines.length > 0 && lines.every(({ sku }) => find(sku)?.product.id === special.sponsored.id));

export const areChangesTaken = (world: World): boolean =>
  world.settingsOf('commerce').switches.deliveryChanges !== 'are declined without a reason';
