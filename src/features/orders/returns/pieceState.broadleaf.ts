import { CancelReturnUtils } from '../models/CancelReturnUtils';
import type { Consignment, ConsignmentItem } from '../models/Consignment';

const { Cancelled, CancelInProgress, CancelEligible, Returned, ReturnInProgress, ReturnEligible } =
  CancelReturnUtils.EntryCancelReturnStatus;

const RETURNS: Partial<Record<string, string>> = { RETURNED: Returned, RETURN_REQUESTED: ReturnInProgress };

function codeOf(item: ConsignmentItem, { state, progressStatus }: Consignment): string | undefined {
  if (state === 'cancelled') return Cancelled;
  if (progressStatus === 'CANCELLATION_IN_PROGRESS') return CancelInProgress;
  if (item.cancellable) return CancelEligible;
  // Uncollected goods never left the store.
  if (item.returnable) return state === 'failed' ? undefined : ReturnEligible;
  return RETURNS[item.returnStatus ?? ''];
}

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export const pieceState = (item: ConsignmentItem, parcel: Consignment) =>
  // An order from Hybris brings that back end's own words.
  item.openQuantity === undefined
    ? // Before it has arrived nothing of it can be returned, but all of it cancelled.
      { code: codeOf(item, parcel), open: item.maximumReturnableQuantity || item.quantity }
    : { code: item.status?.code, open: item.openQuantity };
