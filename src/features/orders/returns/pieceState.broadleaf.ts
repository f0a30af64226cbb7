import { CancelReturnUtils } from '../models/CancelReturnUtils';
import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { type OrderState, readStatus } from '../models/orderState';

const { Cancelled, CancelInProgress, CancelEligible, Returned, ReturnInProgress, ReturnEligible } =
  CancelReturnUtils.EntryCancelReturnStatus;

const ENDED: Partial<Record<OrderState, string>> = {
  cancelled: Cancelled,
  returned: Returned,
  changing: ReturnInProgress,
};

/** A parcel speaks for all that is in it, unless some of its pieces went another way. */
function codeOf(item: ConsignmentItem, { state, progressStatus }: Consignment): string | undefined {
  const ended = ENDED[item.returnStatus ? readStatus(item.returnStatus).state : state];
  if (ended) return ended;
  if (progressStatus === 'CANCELLATION_IN_PROGRESS') return CancelInProgress;
  // The e-mail with gift cards has come back.
  if (progressStatus === 'ACTIVATION_FAILED') return progressStatus;
  if (item.cancellable) return CancelEligible;
  // Uncollected goods never left the store.
  return item.returnable && state !== 'failed' ? ReturnEligible : undefined;
}

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export const pieceState = (item: ConsignmentItem, parcel: Consignment) =>
  // An order from Hybris brings that back end's own words.
  item.openQuantity === undefined
    ? // Before it has arrived nothing of it can be returned, but all of it cancelled.
      { code: codeOf(item, parcel), open: item.maximumReturnableQuantity || item.quantity }
    : { code: item.status?.code, open: item.openQuantity };
