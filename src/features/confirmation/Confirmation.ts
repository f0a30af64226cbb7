import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';

/** Parameters of the page. The order itself lies in the store. */
export interface ConfirmationParams {
  /** The order's cart. */
  cartId?: string;
  isLoggedInFromCart: boolean;
  /** The payment is still being checked. */
  isPendingPayment: boolean;
  /** The page was open before, and has reported the order. */
  isAgain: boolean;
  /** Opens the order when a guest sent it, also after a sign-in. */
  guestToken?: string;
  /** The order is paid at the door. */
  isCash: boolean;
  /** Some of the large items need assembly. */
  isSelfAssembly: boolean;
}

/** Props of every section. */
export interface Confirmation {
  order: Order;
  shipments: readonly OrderShipment[];
  isPending: boolean;
  isSignedIn: boolean;
  /** The order of a guest has the number of a member. Undefined until that is known. */
  isGuestMember: boolean | undefined;
  guestToken?: string;
  isCash: boolean;
  isSelfAssembly: boolean;
  /** The shopper has sent back the code of an order that is paid on delivery. */
  isConfirmed: boolean;
  onConfirmed: () => void;
}
