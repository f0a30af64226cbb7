import { choice } from '../service';
import type { World } from '../world';

/** Switches of the basket, for both back ends. The panel shows them with the commerce gateway. */
export const cartSwitches = [
  choice('carts', 'Carts', 'are kept', 'vanish now', 'always vanish'),
  choice(
    'cartCreation',
    'A new cart',
    'opens',
    'opens each time',
    'has no code once',
    'never has a code',
    'is refused',
  ),
  choice('cartMerge', 'Merging carts', 'works', 'is refused', 'fails'),
  choice('guestCartTokens', 'Tokens of guests’ carts', 'hold', 'expire now'),
];

type Key = 'carts' | 'cartCreation' | 'cartMerge' | 'guestCartTokens';

export const cartSetting = (world: World, key: Key): string =>
  world.settingsOf('commerce').switches[key] ?? '';

/** True once after the switch was set to this; it then falls back to its first option. */
export function takesEffect(world: World, key: Key, value: string): boolean {
  const { switches } = world.settingsOf('commerce');
  if (switches[key] !== value) return false;
  delete switches[key];
  return true;
}
