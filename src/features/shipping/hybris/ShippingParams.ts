/** Parameters of the delivery step, also those that other screens return to it. */
export interface ShippingParams {
  isFromBasket: boolean;
  /** The shopper has signed in on the way from the basket. */
  isLoggedInFromCart: boolean;
  /** The shopper comes from the basket's offer to buy more for the next tier. */
  isFromUpsell: boolean;
  /** Product of a single purchase. */
  code: string;
  quantity: number;
  /** The map for a first address was closed without a pin. */
  isClickedClose: boolean;
}
