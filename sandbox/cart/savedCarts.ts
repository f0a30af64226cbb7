import { type ShopperName, shoppers } from '../catalogue/shoppers';
import type { SpecialName } from '../catalogue/special';

type Saved = [product: SpecialName, quantity: number][];

/** What some shoppers left in their baskets on another device. */
const savedCarts: Partial<Record<ShopperName, Saved>> = {
  layla: [['completeTheLook', 1]],
  vip: [['largeItem', 1]],
  gold: [
    ['standard', 2],
    ['thousands', 1],
  ],
  /** One of them is no longer sold. */
  silver: [
    ['standard', 1],
    ['discontinued', 1],
  ],
  saudi: [
    ['standard', 1],
    ['largeItemTwoWarehouses', 1],
  ],
  kuwaiti: [
    ['standard', 2],
    ['thousands', 1],
  ],
};

export function savedCartOf(email: string): Saved {
  const name = (Object.keys(savedCarts) as ShopperName[]).find((key) => shoppers[key].email === email);
  return (name && savedCarts[name]) ?? [];
}
