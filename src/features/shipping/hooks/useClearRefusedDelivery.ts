import { AlertHelper } from '@/components/notice/AlertHelper';
import { DELIVERY_CHANGED, isSlotError } from '@/features/orders/paymentFailures';
import { type DeliveryChoice, getChosenSlot } from '../models/deliveryChoice';
import type { ChoiceSync } from '../step/createChoiceSync';
import { describeReturnReason, usePaymentReturnNotice } from './usePaymentReturnNotice';

/** The day stays chosen, because it may have other times. */
function dropTime(choice: DeliveryChoice): DeliveryChoice {
  const { date, isExpress } = getChosenSlot(choice) ?? {};
  return { ...choice, slots: { ...choice.slots, [choice.mode]: date && { date, isExpress } } };
}

/** Explains why the payment led back to the delivery step. A time or store that was refused is no longer chosen. */
export function useClearRefusedDelivery(choiceSync: ChoiceSync, reloadStores?: () => void): void {
  usePaymentReturnNotice((code) => {
    AlertHelper.error({ message: describeReturnReason(code) });
    if (code === DELIVERY_CHANGED) choiceSync.forgetCartChoice();
    else if (isSlotError(code)) choiceSync.correctWithoutSending(dropTime);
    else if (choiceSync.get().choice.mode === 'store') {
      choiceSync.correctWithoutSending((choice) => ({ ...choice, storeCode: undefined }));
      reloadStores?.();
    }
  });
}
