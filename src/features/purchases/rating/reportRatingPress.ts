import { report } from '@/features/analytics/services/report';
import { isHybris } from '@/root';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

const NAMES = {
  delivery: [GAEvents.OrderRateDelivery, GAActions.OrderRateDelivery],
  products: [GAEvents.OrderRateProductClicked, GAActions.OrderRateProduct],
} as const;

/** Reports the press on a rating button. Broadleaf's reports use the button's text. */
export function reportRatingPress(button: keyof typeof NAMES, title: string, orderId: string): void {
  const [event, eventAction] = NAMES[button];
  if (isHybris) report(event, eventAction, GALabel.OrderNo);
  else report(title, GAActions.click, `${title}-${orderId}`);
}
