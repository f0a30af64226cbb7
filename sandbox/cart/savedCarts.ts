import { nameOf, type ShopperName } from '../catalogue/shoppers';
import type { SpecialName } from '../catalogue/special';

type Saved = [product: SpecialName, quantity: number][];

/** Baskets that some shoppers left on another device. */
const savedCarts: Partial<Record<ShopperName, Saved>> = {
  layla: [['completeTheLook', 1]],
  /** Sent from another country. */
  regular: [['sponsored', 1]],
  withoutBenefits: [['sponsored', 1]],
  /** 150.00, where delivery becomes free. */
  member: [['noReviews', 2]],
  /** Goods for 1,250.00. */
  platinum: [
    ['thousands', 1],
    ['international', 1],
    ['withoutPictures', 1],
  ],
  /** Five parcels. */
  threeCards: [
    ['largeItem', 1],
    ['dropShip', 1],
    ['dropShipSecondVendor', 1],
    ['storeFulfilled', 1],
    ['coloursOnly', 1],
  ],
  /** The wallet pays all of it. */
  fullWallet: [['thousands', 1]],
  withoutCard: [['noReviews', 1]],
  /** Too dear to be paid on delivery. */
  cardHolder: [['infographics', 1]],
  /** Goods that can only be collected beside goods that can only be sent. */
  omani: [
    ['pickUpOnly', 1],
    ['preOrder', 1],
  ],
  /** This shopper has credit waiting but no wallet yet. The goods bring cashback. */
  unlinked: [
    ['cashback', 1],
    ['standard', 1],
  ],
  /** A gift card alone, with nothing to ship. */
  firstCardExpired: [['giftCard', 1]],
  vip: [['largeItem', 1]],
  gold: [
    ['standard', 2],
    ['thousands', 1],
  ],
  /** Has an article that is no longer sold. */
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
  const name = nameOf(email);
  return (name && savedCarts[name]) ?? [];
}
