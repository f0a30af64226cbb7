import type { DeliveryAvailability } from '@/features/cart/broadleaf/CheckoutRepository';
import { flagOf } from '@/utils/flagOf';

/** Large items have no time to book if they come by courier, or on a day that is agreed later. */
export const doLargeItemsNeedTime = (answer?: DeliveryAvailability): boolean =>
  !flagOf(answer?.reschedule) && !flagOf(answer?.courierDelivery);
