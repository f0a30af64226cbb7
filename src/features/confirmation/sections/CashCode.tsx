/*
 * Shows the field for the code of an order paid on delivery, and cleans up once it is accepted.
 * The order supplies the phone number, the e-mail address and the delivery speed that selects the
 * texts; `OrderCodeView` does the asking and calls back when the order is confirmed.
 */
import { useSelector } from 'react-redux';
import { Card } from '@/components/wrappers/Card';
import type { Order } from '@/features/orders/models/Order';
import { newOrders } from '@/features/orders/services/newOrders';
import { OrderService } from '@/features/orders/services/OrderService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { OrderCodeView } from '@/features/signIn/components/OrderCodeView';
import { useTranslation } from '@/i18n/useTranslation';
import { DateUtil } from '@/utils/DateUtil';
import { flagOf } from '@/utils/flagOf';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Confirmation } from '../Confirmation';
import { ordersAwaitingCode } from '../services/ordersAwaitingCode';

/** Part of the text keys. The texts say "today" and "tomorrow", so they hold on the day of the order only. */
function deliverySpeed({ created, isNextDay, isSameDay }: Order): 'NextDay' | 'SameDay' | 'Generic' {
  // A next-day order placed on the 3rd and reopened on the 5th is "Generic", whatever its flags
  // say.
  if (!DateUtil.isSameDate(created, Date.now())) return 'Generic';
  // Next day wins if both flags are set.
  if (isNextDay) return 'NextDay';
  return isSameDay ? 'SameDay' : 'Generic';
}

/**
 * `onConfirmed` is optional, so the section also works outside the confirmation page.
 */
type Props = Pick<Confirmation, 'order' | 'shipments' | 'guestToken'> &
  Partial<Pick<Confirmation, 'onConfirmed'>>;

/** An order that is paid on delivery is prepared once its shopper has sent back a code. */
export function CashCode({ order, shipments, guestToken, onConfirmed }: Props) {
  const { t } = useTranslation();
  // Becomes part of a key, such as `codNextDayDeliveryInfoMessageBeforeConfirmation`. After the
  // confirmation it counts only for orders with at most one shipment.
  const speed = deliverySpeed(order);
  const { code, emailId, deliveryAddress, isVerifyingPayment } = order;
  const profile = useSelector(UserSelector.getUserProfile);
  // Orders that are collected may have no address.
  const mobileNumber = deliveryAddress.phoneNumber || profile?.mobileNumber;
  return (
    <Card testID="cashCode">
      <OrderCodeView
        key={code}
        mobileNumber={PhoneNumberUtils.removeIsdCodeFrom(mobileNumber ?? '')}
        orderId={code}
        guestToken={guestToken}
        email={emailId}
        isOrderConfirmed={async () => {
          // Asks the back end again, because a code may have been accepted although its answer got
          // lost. Only an explicit false counts as confirmed; a missing flag doesn't.
          const { isOtpRequiredForOrder } = await OrderService.getOrderDetails(code, order.source);
          return flagOf(isOtpRequiredForOrder) === false;
        }}
        isVerifyingPayment={isVerifyingPayment}
        deliveryText={t(`checkOut:cod${speed}DeliveryInfoMessageBeforeConfirmation`)}
        confirmedText={t(
          shipments.length > 1
            ? 'myAccount:otpConfirmationForMixedCart'
            : `checkOut:cod${speed}DeliveryInfoMessageAfterConfirmation`,
        )}
        onConfirmed={() => {
          // Removed from the stored orders first, so that the reminder no longer leads a guest
          // back to it.
          ordersAwaitingCode.remove(code);
          newOrders.noteConfirmed(code);
          onConfirmed?.();
        }}
      />
    </Card>
  );
}
