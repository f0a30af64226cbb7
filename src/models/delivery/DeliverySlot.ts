import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { readDate } from '@/utils/dates';
import { priceText } from '@/utils/priceText';
import { list, model, one, text } from '../model';
import { Price } from '../Price';
import { Slot } from './Slot';

const EXPRESS = 'E';

/** A day on which large items can come, or be picked up. */
export class DeliverySlot extends model(
  'DeliverySlot',
  {
    calenderDate: text(),
    /** "E" for an express day, "N" for any other. */
    deliveryPriority: text('N'),
    slots: list(() => Slot),
    date: text(),
    dateForApi: text(),
    /** The window that was chosen. */
    slot: one(() => Slot)
      .orNothing()
      .withSetter(),
    message: text(),
    deliveryCharges: one(() => Price).orNothing(),
  },
  ['calenderDate', 'deliveryPriority', 'slots'],
) {
  /** As "2025-12-31", whichever of its dates the back end has written. */
  get day(): string {
    const written = this.dateForApi || this.calenderDate || this.date;
    return DateUtil.convertDate(written, DateFormats.SERVER_SIDE_DATE_FORMAT);
  }
  /** For putting days in order: as text, a month's first day would stand before the last one's. */
  get time(): number {
    return readDate(this.day)?.getTime() ?? 0;
  }
  get isExpress(): boolean {
    return this.deliveryPriority === EXPRESS;
  }

  /** What delivery costs on that day, as text; each back end names the amount differently. */
  get charge(): string {
    const { value = 0, amount } = this.deliveryCharges ?? {};
    const charge = amount ?? value;
    return charge > 0 ? priceText(charge) : '';
  }

  get formattedDate(): string {
    return DateUtil.convertDateWithLocale(this.day, DateFormats.DDMMMYYYY);
  }
  get dateInString(): string {
    return DateUtil.convertDateWithLocale(this.day, 'D');
  }
  get dayInString(): string {
    return DateUtil.convertDateWithLocale(this.day, DateFormats.ddd);
  }
  /** Completes the key of the month's name. */
  get monthInNumber(): string {
    return DateUtil.convertDate(this.day, DateFormats.MM);
  }
}
