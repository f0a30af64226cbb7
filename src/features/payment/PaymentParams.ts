import type { Enter } from '@/features/shipping/CheckoutStepGate';
import type { OrderOutcome } from './order/orderOutcome';

/** Parameters from the delivery step. */
export interface PaymentParams {
  /** Loads the step's data. */
  enter: Enter;
  isFromBasket: boolean;
  fromGiftCard: boolean;
  isLoggedInFromCart: boolean;
  showPrimaryPaymentMode: boolean;
  preSelectedApplePay: boolean;
  skipShipping: boolean;
  modeOfDelivery: string;
  /** The courier leaves the order at the door, and meets nobody. */
  isLeaveAtDoorStepEnabled: boolean;
  /** Appointment for large items, in words. */
  selectedSlotDetails: string;
  /** Its id; empty without one. */
  slotId: string;
  /** True when their day is agreed by phone. */
  isReschedule: boolean;
  /** True when some of them need assembly. */
  isSelfAssembly: boolean;
}

/** Parameters for continuing a payment on another page. */
export interface GatewayParams {
  data: { url?: string; html?: string };
  isTabby: boolean;
  /** Called once with the result; without one when the shopper left. */
  onCallBack: (outcome?: OrderOutcome) => void;
}
