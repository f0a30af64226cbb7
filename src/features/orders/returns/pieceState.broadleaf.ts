import { flagOf } from '@/utils/flagOf';
import { CancelReturnUtils } from '../models/CancelReturnUtils';
import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { readStatus } from '../models/orderState';

const { Cancelled, CancelInProgress, CancelEligible, Returned, ReturnInProgress, ReturnEligible } =
  CancelReturnUtils.EntryCancelReturnStatus;

/** The first row that applies says what was done with the pieces of a line, or what can be done. */
function statusOf(item: ConsignmentItem, parcel: Consignment): string | undefined {
  const { state } = item.returnStatus ? readStatus(item.returnStatus) : parcel;
  const rows: [applies: boolean | undefined, status: string][] = [
    [state === 'cancelled', Cancelled],
    [state === 'returned', Returned],
    [state === 'returning', ReturnInProgress],
    [parcel.progressStatus === 'CANCELLATION_IN_PROGRESS', CancelInProgress],
    // The e-mail with gift cards could not be delivered.
    [parcel.progressStatus === 'ACTIVATION_FAILED', 'ACTIVATION_FAILED'],
    [flagOf(item.cancellable), CancelEligible],
    // Uncollected goods never left the store.
    [flagOf(item.returnable) && parcel.state !== 'failed', ReturnEligible],
  ];
  return rows.find(([applies]) => applies)?.[1];
}

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export function pieceState(item: ConsignmentItem, parcel: Consignment) {
  const { status, openQuantity, quantity, maximumReturnableQuantity } = item;
  // Orders from Hybris, and lines without a parcel, name both.
  if (openQuantity !== undefined) return { code: status?.code, openQuantity };
  // Before delivery no piece can be returned, but all of them cancelled.
  return { code: statusOf(item, parcel), openQuantity: maximumReturnableQuantity || quantity };
}
