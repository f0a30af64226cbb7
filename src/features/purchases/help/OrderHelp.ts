import type { ReactNode } from 'react';
import type { Order } from '@/features/orders/models/Order';

export interface HelpSettings {
  orders: readonly Order[];
  /** True on the page of that order. */
  isOrderPage?: boolean;
}

/** Help with orders on one of their pages. */
export interface OrderHelp {
  /** The button at the end of the toolbar. `ink` is the colour of its text. */
  button?: (ink: string) => ReactNode;
  sheet?: ReactNode;
  hideHint?: () => void;
}
