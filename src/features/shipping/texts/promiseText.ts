import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { orderWithinText } from './orderWithinText';

interface Estimate {
  /** In words. */
  deliveryEstimateMessage?: string;
  remainingCutoffTimeInMinutes?: number;
}

const BUSINESS_DAYS = 'prefix.standard';

/** A delivery date in words. Some estimates are codes, for which the shop has texts. */
export function estimateText(estimate = ''): string {
  if (estimate.includes('nextday')) return ConfigHelper.getNextDayDeliveryEstimate();
  if (estimate.includes('twoday')) return ConfigHelper.getTwoDaysDeliveryEstimate();
  if (!estimate.includes(BUSINESS_DAYS)) return estimate;
  return I18nService.t('checkOut:genericBusinessDays', { estimate: estimate.replace(BUSINESS_DAYS, '') });
}

/** Delivery date of the order, and the time until which it holds. */
export function promiseText({
  deliveryEstimateMessage: day = '',
  remainingCutoffTimeInMinutes: minutesLeft = 0,
}: Estimate): string {
  if (!day || (isHybris && !ConfigHelper.isDeliveryCutOffPromiseEnabled())) return day;
  return `${day} ${orderWithinText(minutesLeft)}`.trim();
}
