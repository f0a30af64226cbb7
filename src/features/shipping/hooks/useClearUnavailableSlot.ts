import { useEffect } from 'react';
import { type DeliveryTerms, findChosenDay, findChosenTime, getChosenSlot } from '../models/deliveryChoice';
import type { ChoiceSync } from '../step/createChoiceSync';

/**
 * Takes back a chosen time that has passed or is somebody else's by now; its day stays while it has others. Both end when
 * the goods need no time any more. The order would still show their price, or be refused.
 */
export function useClearUnavailableSlot(
  choiceSync: ChoiceSync,
  { days, needsSlot }: Pick<DeliveryTerms, 'days' | 'needsSlot'>,
): void {
  useEffect(() => {
    const { choice } = choiceSync.get();
    const slot = getChosenSlot(choice);
    if (!slot || (needsSlot && !(days && slot.startTime))) return;
    const day = needsSlot && days ? findChosenDay(days, slot) : undefined;
    if (findChosenTime(day, slot)) return;
    const daySlot = day && { date: slot.date, isExpress: slot.isExpress };
    choiceSync.choose({ slots: { ...choice.slots, [choice.mode]: daySlot } });
  }, [choiceSync, days, needsSlot]);
}
