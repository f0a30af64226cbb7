import type { ReturnRequest } from './ReturnServiceTypes';
import type { ChosenLine } from './returnSelection';

/** A bundle has no number or quantity of its own. Its parts have a reason in returns, but not in cancellations. */
const lineOf = ({ entry, quantity, reason, note }: ChosenLine, isReturn: boolean) => ({
  ...(!entry.hasEntries && { entryNumber: entry.entryNumber, qty: quantity }),
  reason,
  bundles: entry.entries.map((part) => ({
    entryNumber: part.entryNumber,
    qty: part.quantity,
    reason: isReturn ? reason : null,
  })),
  note: note || null,
});

type RequestFields = Pick<ReturnRequest, 'lines' | 'isReturn' | 'option'>;

/** Lines of a cancellation or return, in the form of the Hybris back end. */
export const hybrisLines = ({ lines, isReturn }: RequestFields) =>
  lines.map((line) => lineOf(line, isReturn));

/** Body of the request. It names a refund destination only if the shopper was asked for one. */
export const hybrisBody = (request: RequestFields) => ({
  ...(request.option && { refundMode: request.option.mode }),
  returnCancelDataList: hybrisLines(request),
});
