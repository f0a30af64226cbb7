import type { Enter } from './CheckoutStepGate';

/** Parameters of the delivery step, also those that other screens return to it. */
export interface ShippingParams {
  /** Loads the step's data. */
  enter?: Enter;
  /** Why the payment led back here. */
  errorMessageCode?: string;
  isFromBasket?: boolean;
  /** The shopper has signed in on the way from the basket. */
  isLoggedInFromCart?: boolean;
  /** The shopper comes from the basket's offer to buy more for the next tier. */
  isFromUpsell?: boolean;

  /** Hybris: the product of a single purchase. */
  code?: string;
  quantity?: number;
  /** The map for a first address was closed without a pin. */
  isClickedClose?: boolean;

  /** Broadleaf: name of the delivery option that the shopper wants to change to. */
  selectedShippingMode?: string;
  preSelectedApplePay?: boolean;
  skipShipping?: boolean;
  articlesFromAbroad?: readonly string[];
}
