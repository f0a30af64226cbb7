import { StatusBadge } from '../components/StatusBadge';
import type { Receipt } from './Receipt';

/** Tells whether a purchase in a store was returned, in the store's words. */
export const ReceiptStatus = ({ receipt: { status, isReturn } }: { receipt: Receipt }) =>
  status !== '' && (
    <StatusBadge state={isReturn ? 'returned' : 'delivered'} text={status} testID="statusText" />
  );
