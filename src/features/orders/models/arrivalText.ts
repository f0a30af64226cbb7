import { ConfigHelper } from '@/config/ConfigHelper';
import { shopOffset } from '@/config/shopClock';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { wordList } from '@/i18n/wordList';
import { isHybris } from '@/root';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import { momentOf } from '@/utils/dates';
import type { Consignment } from './Consignment';
import type { ShipmentKind } from './shipmentPlan';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const QUICK_HOURS = 7;
/** Messages of quick deliveries name some hours ("2-4 hrs") or a time: "Delivery by 9 PM today", "غدًا 9 pm". */
const HOURS = /\d\s*(?:h|min|ساع|دقيق)/i;
const TIME_OF_DAY =
  /\d[\d:]*\s*(?:[ap]m|صباحًا|مساءً)\s*(?:today|tomorrow|اليوم|غدًا)|(?:اليوم|غدًا)\s*\d[\d:]*\s*[ap]m/i;

export const isoDay = (date: string | number): string =>
  DateUtil.convertDate(date, DateFormats.SERVER_SIDE_DATE_FORMAT);
const dateText = (date: string, offset?: number): string =>
  DateUtil.convertDateWithLocale(date, 'ddd, Do MMM', offset);

/** Counts calendar days, which may have 23 or 25 hours. */
const countDays = (from: string | number, to: string): number =>
  (Date.parse(isoDay(to)) - Date.parse(isoDay(from))) / DAY;

/** Says how many days early a parcel came. */
function earlyText({ estimatedDeliveryDate, actualDeliveryDate }: Consignment): string {
  const count = countDays(actualDeliveryDate, estimatedDeliveryDate);
  return count > 0 && ConfigHelper.getEarlyDeliveryTagMsg()
    ? I18nService.t('myAccount:earlyDeliveryMessageDelivered', { count })
    : '';
}

export interface Appointment {
  day: string;
  time: string;
}

/** A booked day and time, by the shop's clock. */
export const appointmentText = (day: string, time = ''): string =>
  wordList([dateText(day, shopOffset()), time]);

/** Counts whole hours from the order to its delivery, not from now. */
const isQuickDelivery = (created: string, deliveryDate: string): boolean =>
  Math.floor((momentOf(deliveryDate) - momentOf(created)) / HOUR) < QUICK_HOURS;

/** Delivery date of a parcel in words; empty where there is nothing to say. */
export function arrivalText(
  parcel: Consignment,
  { kind, created, appointment }: { kind: ShipmentKind; created: string; appointment?: Appointment },
): string {
  const { t } = I18nService;
  const { state, actualDeliveryDate, deliveryEstimateMessage } = parcel;
  const booking = kind === 'largeItems' ? appointment : undefined;
  const date = booking?.day || parcel.estimatedDeliveryDate;
  const addLabel = (key: TextKey, text: string): string => (text ? `${t(key)} ${text}` : '');
  switch (state) {
    case 'cancelled':
    case 'returned':
    case 'changing':
    case 'failed':
      return '';
    case 'delivered':
      return [addLabel('common:deliveredOn', dateText(actualDeliveryDate)), earlyText(parcel)]
        .filter(Boolean)
        .join(' · ');
    case 'returning':
      return addLabel(
        kind === 'collected' ? 'myAccount:pickupCompletedOn' : 'common:deliveredOn',
        dateText(actualDeliveryDate),
      );
    case 'collected':
      return addLabel('myAccount:pickupCompletedOn', dateText(actualDeliveryDate));
    case 'ready':
      return t('checkOut:readyToCollect');
  }
  if (kind === 'virtual') return t('checkOut:byEmailSoon');
  const daysLeft = countDays(Date.now(), date);
  // A delivery date that has passed is not shown.
  if (!(daysLeft >= 0)) return '';
  if (kind === 'collected') return addLabel('myAccount:pickByText', dateText(date));
  if (kind === 'largeItems') return addLabel('common:scheduledOn', appointmentText(date, booking?.time));
  if (kind === 'fromStore') {
    const [time] = TIME_OF_DAY.exec(deliveryEstimateMessage) ?? [];
    return isQuickDelivery(created, date) && HOURS.test(deliveryEstimateMessage)
      ? addLabel('common:arrivingIn', deliveryEstimateMessage)
      : addLabel('common:arrivingBy', time ?? dateText(date));
  }
  if (daysLeft === 0) return addLabel('common:arriving', t('checkOut:today'));
  if (daysLeft === 1) return addLabel('common:arriving', t('common:tomorrow'));
  const arrival = addLabel('common:arrivingOn', dateText(date));
  const mayComeEarly = isHybris && state !== 'shipped' && ConfigHelper.getEarlyDeliveryTagMsg() !== '';
  return mayComeEarly ? `${arrival} ${t('myAccount:orSooner')}` : arrival;
}
