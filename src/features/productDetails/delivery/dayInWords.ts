import { I18nService } from '@/i18n/I18nService';
import { DateUtil } from '@/utils/DateUtil';
import { momentOf } from '@/utils/dates';

const DAY = 24 * 60 * 60 * 1000;

/** Names the delivery day, or keeps the message if that is less than a day away. */
export function dayInWords(message = '', date?: string): string {
  const isClose = date !== undefined && momentOf(date) - Date.now() < DAY;
  const day = date && !isClose && DateUtil.convertDateWithLocale(date, 'ddd, D MMMM');
  return day ? I18nService.t('discovery:deliveryOn', { day }) : message;
}
