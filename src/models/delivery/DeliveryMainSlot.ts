import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { list, model, text } from '../model';
import { DeliverySlot } from './DeliverySlot';

const todaysDate = (): string => DateUtil.currentDate(DateFormats.SERVER_SIDE_DATE_FORMAT);
const today = (): DeliverySlot => new DeliverySlot(todaysDate(), 'N', []);

/** Delivery days of one concept's large items. Today comes first, mostly without times. */
export class DeliveryMainSlot extends model('DeliveryMainSlot', {
  concept: text(),
  deliverySlots: list(() => DeliverySlot)
    .orNothing()
    .withSetter(),
}) {
  get currentDate(): string {
    return todaysDate();
  }
  get deliverySlots(): DeliverySlot[] {
    const days = super.deliverySlots ?? [today()];
    if (!days[0]?.slots.length) return days;
    const inOrder = [...days].sort((one, other) => one.time - other.time);
    return inOrder.some(({ day }) => day === todaysDate()) ? inOrder : [today(), ...inOrder];
  }
  set deliverySlots(days: DeliverySlot[]) {
    super.deliverySlots = days;
  }
}
