import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { lineStatus } from '../models/lineStatus';
import { isDeliveryOver, readStatus } from '../models/orderState';

/** The first row that applies says what was done with the pieces of a line, or what can be done. */
function returnOrCancelStatus(item: ConsignmentItem, parcel: Consignment): string | undefined {
  const returnState = readStatus(item.returnStatus).state;
  // Whoever has cancelled a return still has the goods. Before they arrive, the pieces themselves were cancelled.
  const isReturnCancelled = returnState === 'cancelled' && isDeliveryOver(parcel.state);
  const hasReturn = item.returnStatus !== '' && !isReturnCancelled;
  const states = [hasReturn ? returnState : parcel.state, readStatus(item.progressStatus ?? '').state];
  const rows: [applies: boolean, status: string][] = [
    [states.includes('cancelled'), lineStatus.Cancelled],
    [states.includes('returned'), lineStatus.Returned],
    [states.includes('returning'), lineStatus.ReturnInProgress],
    [readStatus(parcel.progressStatus).name === 'myAccount:CI', lineStatus.CancelInProgress],
    [parcel.progressStatus === lineStatus.MailLost, lineStatus.MailLost],
    [item.cancellable, lineStatus.CancelEligible],
    // Uncollected goods never left the store.
    [item.returnable && parcel.state !== 'failed', lineStatus.ReturnEligible],
  ];
  return rows.find(([applies]) => applies)?.[1];
}

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export function pieceState(item: ConsignmentItem, parcel: Consignment) {
  const { status, openQuantity, quantity, maximumReturnableQuantity } = item;
  // Orders from Hybris, and lines without a parcel, name both.
  if (openQuantity !== undefined) return { code: status?.code, openQuantity };
  // Before delivery no piece can be returned, but all of them cancelled.
  return { code: returnOrCancelStatus(item, parcel), openQuantity: maximumReturnableQuantity || quantity };
}
