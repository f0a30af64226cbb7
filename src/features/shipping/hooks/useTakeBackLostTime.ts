import { useEffect } from 'react';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { findChosenDay, findChosenTime, getChosenSlot } from '../models/deliveryChoice';
import type { ChoiceSync } from '../step/createChoiceSync';

/** Takes back a chosen time that has passed or is somebody else's by now. The order would still show its price. Its day stays while it has others. */
export function useTakeBackLostTime(choiceSync: ChoiceSync, days?: readonly DeliveryDay[]): void {
  useEffect(() => {
    const { choice } = choiceSync.get();
    const slot = getChosenSlot(choice);
    if (!days || !slot?.startTime) return;
    const day = findChosenDay(days, slot);
    if (findChosenTime(day, slot)) return;
    const daySlot = day && { date: slot.date, isExpress: slot.isExpress };
    choiceSync.choose({ slots: { ...choice.slots, [choice.mode]: daySlot } });
  }, [choiceSync, days]);
}
