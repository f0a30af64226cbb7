import type { OrderOutcome } from './orderOutcome';

/** What the delivery step hands on. */
export interface PaymentParams {
  isFromBasket: boolean;
  fromGiftCard: boolean;
  isLoggedInFromCart: boolean;
  showPrimaryPaymentMode: boolean;
  preSelectedApplePay: boolean;
  skipShipping: boolean;
  modeOfDelivery: string;
  /** When large items come or are fetched, in words. */
  selectedSlotDetails: string;
  /** Their day is agreed on by phone. */
  isReschedule: boolean;
  /** Some of them come in parts. */
  isSelfAssembly: boolean;
}

/** What another page needs, to take a payment on. */
export interface GatewayParams {
  data: { url?: string; html?: string };
  isNAPS: boolean;
  isTabby: boolean;
  isFromBasket: boolean;
  fromGiftCard: boolean;
  /** Hears once how it ended; nothing when the shopper left. */
  onCallBack: (outcome?: OrderOutcome) => void;
}
