import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { list, model, text } from '../model';
import { DeliveryDay } from './DeliveryDay';

const todaysDate = (): string => DateUtil.currentDate(DateFormats.SERVER_SIDE_DATE_FORMAT);
const emptyToday = (): DeliveryDay => new DeliveryDay(todaysDate(), 'N', []);

/** Delivery days of one concept's large items. Today comes first, mostly without times. */
export class DeliveryDays extends model('DeliveryDays', {
  concept: text(),
  deliverySlots: list(() => DeliveryDay)
    .orNothing()
    .withSetter(),
}) {
  get currentDate(): string {
    return todaysDate();
  }
  get deliverySlots(): DeliveryDay[] {
    const days = super.deliverySlots ?? [emptyToday()];
    if (!days[0]?.slots.length) return days;
    const sortedDays = [...days].sort((one, other) => one.time - other.time);
    return sortedDays.some(({ day }) => day === todaysDate()) ? sortedDays : [emptyToday(), ...sortedDays];
  }
  set deliverySlots(days: DeliveryDay[]) {
    super.deliverySlots = days;
  }
}
