import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';
import { DateUtil } from '@/utils/DateUtil';

/** When the order comes, and until when that holds. */
export function promiseText({
  deliveryEstimateMessage = '',
  remainingCutoffTimeInMinutes: left = 0,
}: AreaEstimate): string {
  if (!deliveryEstimateMessage) return '';
  return `${deliveryEstimateMessage} ${DateUtil.getTimerMessage(Math.floor(left / 60), left % 60)}`.trim();
}
