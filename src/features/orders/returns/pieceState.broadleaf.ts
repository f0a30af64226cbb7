import { flagOf } from '@/utils/flagOf';
import { CancelReturnUtils } from '../models/CancelReturnUtils';
import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { type OrderState, readStatus } from '../models/orderState';

const { Cancelled, CancelInProgress, CancelEligible, Returned, ReturnInProgress, ReturnEligible } =
  CancelReturnUtils.EntryCancelReturnStatus;

const ENDED: Partial<Record<OrderState, string>> = {
  cancelled: Cancelled,
  returned: Returned,
  returning: ReturnInProgress,
};

/** The parcel's state holds for its pieces, unless a piece has a return status. */
function codeOf(item: ConsignmentItem, { state, progressStatus }: Consignment): string | undefined {
  const ended = ENDED[item.returnStatus ? readStatus(item.returnStatus).state : state];
  if (ended) return ended;
  if (progressStatus === 'CANCELLATION_IN_PROGRESS') return CancelInProgress;
  // The e-mail with gift cards has come back.
  if (progressStatus === 'ACTIVATION_FAILED') return progressStatus;
  if (flagOf(item.cancellable)) return CancelEligible;
  // Uncollected goods never left the store.
  return flagOf(item.returnable) && state !== 'failed' ? ReturnEligible : undefined;
}

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export const pieceState = (item: ConsignmentItem, parcel: Consignment) =>
  // An order from Hybris already has the codes.
  item.openQuantity === undefined
    ? // Before delivery no piece can be returned, but all of them cancelled.
      { code: codeOf(item, parcel), open: item.maximumReturnableQuantity || item.quantity }
    : { code: item.status?.code, open: item.openQuantity };
