/** With what the delivery step is opened, and what other screens hand back to it. */
export interface ShippingParams {
  isFromBasket: boolean;
  /** The shopper has signed in on the way from the basket. */
  isLoggedInFromCart: boolean;
  /** The basket has invited the shopper to buy up to the next tier. */
  isFromUpsell: boolean;
  /** What is bought at once. */
  code: string;
  quantity: number;
  /** Why payment has led back here. */
  errorMessageCode: string;
  /** A partner's station that was chosen on its own screen. */
  pickupPoint: object;
  /** The map for a first address was closed without a pin. */
  isClickedClose: boolean;
}
