import type { ReactNode } from 'react';
import type { Order } from '@/features/orders/models/Order';

export interface HelpSettings {
  /** Read when the shopper asks. */
  orders: () => readonly Order[];
  /** It is the page of that order. */
  isOrderPage?: boolean;
}

/** Help with orders on one of their pages. */
export interface OrderHelp {
  /** Stands at the end of the toolbar, in the colour that can be read there. */
  button?: (ink: string) => ReactNode;
  sheet?: ReactNode;
}
