/** What basket and payment say when they open the step. */
export interface ShippingParams {
  isFromBasket: boolean;
  /** Back from payment, to change what was chosen. */
  isFromPayment: boolean;
  /** Name of the way that the shopper wants to change to. */
  selectedShippingMode: string;
  /** There: the id of an address, or the code of a store or point. */
  addressToSelect: string;
  isLoggedInFromCart: boolean;
  isFromUpsell: boolean;
  preSelectedApplePay: boolean;
  skipShipping: boolean;
  /** Articles that are sent from abroad. */
  getISProduct: string[];
  /** Why an order was sent back to this step. */
  errorMessageCode: string;
}
