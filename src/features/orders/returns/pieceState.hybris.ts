import type { Consignment, ConsignmentItem } from '../models/Consignment';

/** Possible or finished actions for the pieces of a parcel's line, and the number of pieces. */
export const pieceState = ({ status, openQuantity = 0 }: ConsignmentItem, _parcel: Consignment) => ({
  code: status?.code,
  openQuantity,
});
