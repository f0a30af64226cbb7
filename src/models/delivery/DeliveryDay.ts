import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { readDate } from '@/utils/dates';
import { priceText } from '@/utils/priceText';
import { list, model, one, text } from '../model';
import { Price } from '../Price';
import { Slot } from './Slot';

const EXPRESS = 'E';

/** A day on which large items can come, or be picked up. */
export class DeliveryDay extends model('DeliveryDay', {
  calenderDate: text(),
  /** "E" for an express day, "N" for any other. */
  deliveryPriority: text('N'),
  slots: list(() => Slot),
  date: text(),
  dateForApi: text(),
  /** The window that was chosen. */
  slot: one(() => Slot).orNothing(),
  deliveryCharges: one(() => Price).orNothing(),
}) {
  /** Date written as "2025-12-31", from any of the back ends' formats. */
  get day(): string {
    const dateText = this.dateForApi || this.calenderDate || this.date;
    return DateUtil.convertDate(dateText, DateFormats.SERVER_SIDE_DATE_FORMAT);
  }
  /** Time for sorting. As text, the first day of a month would come before the last one of the month before. */
  get time(): number {
    return readDate(this.day)?.getTime() ?? 0;
  }
  get isExpress(): boolean {
    return this.deliveryPriority === EXPRESS;
  }

  /** Delivery cost on that day, as text. */
  get charge(): string {
    const { value = 0 } = this.deliveryCharges ?? {};
    return value > 0 ? priceText(value) : '';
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
  get monthInString(): string {
    return DateUtil.convertDateWithLocale(this.day, 'MMM');
  }
}
