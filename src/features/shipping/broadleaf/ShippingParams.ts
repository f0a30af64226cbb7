export interface ShippingParams {
  isFromBasket: boolean;
  /** Name of the delivery option that the shopper wants to change to. */
  selectedShippingMode: string;
  isLoggedInFromCart: boolean;
  isFromUpsell: boolean;
  preSelectedApplePay: boolean;
  skipShipping: boolean;
  articlesFromAbroad: string[];
}
