import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { wordList } from '@/i18n/wordList';
import { isHybris } from '@/root';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';
import type { Consignment } from './Consignment';
import type { ShipmentKind } from './shipmentPlan';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const QUICK_HOURS = 7;

const dayOf = (date: string | number): string =>
  DateUtil.convertDate(date, DateFormats.SERVER_SIDE_DATE_FORMAT);
const inWords = (date: string): string => DateUtil.convertDateWithLocale(date, 'ddd, Do MMM');

/** Says how many days early a parcel came, counted between the two dates shown to the shopper. */
function earlyText({ estimatedDeliveryDate: due, actualDeliveryDate: came }: Consignment): string {
  const count = (Date.parse(dayOf(due)) - Date.parse(dayOf(came))) / DAY;
  return count > 0 && ConfigHelper.getEarlyDeliveryTagMsg()
    ? I18nService.t('myAccount:earlyDeliveryMessageDelivered', { count })
    : '';
}

export interface Appointment {
  day: string;
  time: string;
}

/** A booked day and time. */
export const appointmentText = (day: string, time = ''): string => wordList([inWords(day), time]);

/** Counts whole hours from the order to its delivery, not from now. */
const isWithinHours = (created: string, due: string): boolean =>
  Math.floor((Date.parse(due) - Date.parse(created)) / HOUR) < QUICK_HOURS;

/** Delivery date of a parcel in words; empty where there is nothing to say. */
export function arrivalText(
  parcel: Consignment,
  { kind, created, appointment }: { kind: ShipmentKind; created: string; appointment?: Appointment },
): string {
  const { t } = I18nService;
  const { state, actualDeliveryDate, deliveryEstimateMessage } = parcel;
  const booked = kind === 'largeItems' ? appointment : undefined;
  const due = booked?.day || parcel.estimatedDeliveryDate;
  const say = (key: TextKey, when: string): string => (when ? `${t(key)} ${when}` : '');
  switch (state) {
    case 'cancelled':
    case 'returned':
    case 'changing':
    case 'failed':
      return '';
    case 'delivered':
      return [say('common:deliveredOn', inWords(actualDeliveryDate)), earlyText(parcel)]
        .filter(Boolean)
        .join(' · ');
    case 'returning':
      return say(
        kind === 'collected' ? 'myAccount:pickupCompletedOn' : 'common:deliveredOn',
        inWords(actualDeliveryDate),
      );
    case 'collected':
      return say('myAccount:pickupCompletedOn', inWords(actualDeliveryDate));
    case 'ready':
      return t('checkOut:readyToCollect');
  }
  if (kind === 'virtual') return t('checkOut:byEmailSoon');
  // A delivery date that has passed is not shown.
  if (!due || dayOf(due) < dayOf(Date.now())) return '';
  if (kind === 'collected') return say('myAccount:pickByText', inWords(due));
  if (kind === 'largeItems') return say('common:scheduledOn', appointmentText(due, booked?.time));
  if (kind === 'fromStore') {
    const isQuick = deliveryEstimateMessage !== '' && isWithinHours(created, due);
    return isQuick
      ? say('common:arrivingIn', deliveryEstimateMessage)
      : say('common:arrivingBy', inWords(due));
  }
  if (dayOf(due) === dayOf(Date.now())) return say('common:arriving', t('checkOut:today'));
  if (dayOf(due) === dayOf(Date.now() + DAY)) return say('common:arriving', t('common:tomorrow'));
  const day = say('common:arrivingOn', inWords(due));
  const mayComeEarly = isHybris && state !== 'shipped' && ConfigHelper.getEarlyDeliveryTagMsg() !== '';
  return mayComeEarly ? `${day} ${t('myAccount:orSooner')}` : day;
}
