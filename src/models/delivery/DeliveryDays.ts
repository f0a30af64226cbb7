import { todayInShop } from '@/config/shopClock';
import { list, model, text } from '../model';
import { DeliveryDay } from './DeliveryDay';

const emptyToday = (): DeliveryDay => new DeliveryDay({ calenderDate: todayInShop() });

/** Delivery days of one concept's large items. Today comes first, mostly without times. */
export class DeliveryDays extends model('DeliveryDays', {
  concept: text(),
  deliverySlots: list(() => DeliveryDay).orNothing(),
}) {
  get deliverySlots(): DeliveryDay[] {
    const days = super.deliverySlots ?? [emptyToday()];
    if (!days[0]?.slots.length) return days;
    const sortedDays = [...days].sort((one, other) => one.time - other.time);
    return sortedDays.some(({ day }) => day === todayInShop()) ? sortedDays : [emptyToday(), ...sortedDays];
  }
}
