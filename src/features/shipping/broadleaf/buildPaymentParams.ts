import { type DeliveryChoice, getChosenSlotId, MODE_CODES, slotText } from '../models/deliveryChoice';

/** The delivery as the payment step shows it, and checks it before the order. */
export const buildPaymentParams = (choice: DeliveryChoice, isDayByPhone: boolean) => ({
  modeOfDelivery: choice.mode === 'store' ? MODE_CODES.store : MODE_CODES.home,
  selectedSlotDetails: slotText(choice),
  slotId: getChosenSlotId(choice),
  isReschedule: isDayByPhone,
});
