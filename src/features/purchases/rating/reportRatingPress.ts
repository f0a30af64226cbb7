import { report } from '@/features/analytics/services/report';
import { isHybris } from '@/root';

const NAMES = {
  delivery: ['order_rate_delivery', 'order_rate_delivery'],
  products: ['order_rate_product_clicked', 'order_rate_product'],
} as const;

/** Reports the press on a rating button. Broadleaf's reports use the button's text. */
export function reportRatingPress(button: keyof typeof NAMES, title: string, orderId: string): void {
  const [event, eventAction] = NAMES[button];
  if (isHybris) report(event, eventAction, 'Order No');
  else report(title, 'click', `${title}-${orderId}`);
}
