import type { Order } from '@/features/orders/models/Order';
import type { HelpSettings, OrderHelp } from './OrderHelp';

/** Hybris offers no help with an order: customer care is reached from the account. */
export const useOrderHelp = (_settings: HelpSettings): OrderHelp => ({});

export const prepareHelp = (_order: Order): void => {};
