import type { Consignment, ConsignmentItem } from '../models/Consignment';

/** What may be done with the pieces of a parcel's line, or has been, and for how many of them. */
export const pieceState = ({ status, openQuantity = 0 }: ConsignmentItem, _parcel: Consignment) => ({
  code: status?.code,
  open: openQuantity,
});
