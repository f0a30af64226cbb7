import type { Cart } from '../cart/Cart';
import { find, special } from '../catalogue/catalogue';
import { choice, off } from '../service';
import type { World } from '../world';

/** They stand with the commerce gateway, and hold for both back ends. */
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

/** One article is kept in no country of the shop's. What is bought beside it is sent from here. */
export const isFromAbroad = (world: World, { lines }: Cart): boolean =>
  world.settingsOf('commerce').switches.crossBorder === 'on' ||
  (lines.length > 0 && lines.every(({ sku }) => find(sku)?.product.id === special.sponsored.id));

export const areChangesTaken = (world: World): boolean =>
  world.settingsOf('commerce').switches.deliveryChanges !== 'are declined without a reason';
