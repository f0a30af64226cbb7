/*
 * Sends cancellations and returns, asks for refund options, and makes the requests that follow a
 * return. The `source` of an order decides the path: Hybris orders go through
 * `BLCustomerRepository` with lines in the format of that back end, others through `call`. `send`
 * splits the chosen lines into batches and leaves it to `sendInTurn` to send them and sum up the
 * outcome.
 */
import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { returnBody } from './broadleaf/returnBody';
import { hybrisBody, hybrisLines } from './hybrisLines';
import type { ReturnService as Service } from './ReturnServiceTypes';
import type { ChosenLine } from './returnSelection';
import { sendInTurn } from './sendInTurn';

type Json = Record<string, unknown>;

const PATH = 'api/order-operations';

/**
 * The caller's options are spread last, so they can replace `mayRefuse`, which is true for POST
 * and false for GET.
 */
const call = <Answer = Json>(
  method: 'GET' | 'POST',
  path: string,
  data?: Json,
  options?: RequestOptions,
): Promise<Answer> =>
  BLCustomerClient.request<Answer>(
    {
      method,
      url: `${PATH}/${path}`,
      data,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    },
    // A `failureType` refuses here. It asks for a further step only in the answer to an order.
    { mayRefuse: method === 'POST', ...options },
  );

/**
 * An empty note goes out as null. For a cancellation, `accountTransferRequested` is absent rather
 * than false, as spreading false adds no key.
 */
const itemOf = (line: ChosenLine, isReturn: boolean) => ({
  entryNumber: String(line.item.entryNumber),
  qty: line.quantity,
  reason: line.reason,
  bundles: [],
  sku: line.entry.sku,
  note: line.note || null,
  fulfillmentItemId: line.item.id,
  orderItemId: line.item.cartItemId,
  ...(isReturn && { accountTransferRequested: false }),
});

/** Each parcel is cancelled by a request of its own. */
const groupByParcel = (lines: readonly ChosenLine[]): ChosenLine[][] =>
  [...new Set(lines.map(({ parcel }) => parcel))].map((code) =>
    lines.filter(({ parcel }) => parcel === code),
  );

export const ReturnService: Service = {
  async send(request) {
    const { order, isReturn, lines, address, option, shopperEmail: email = '' } = request;
    // The Hybris back end cancels and returns the orders that it has taken.
    if (order.source === 'hybris') {
      const params = { email, isReturn, addressId: isReturn ? address?.id : '' };
      return sendInTurn([lines], () =>
        BLCustomerRepository.cancelHybrisOrder(order.code, params, hybrisBody(request)),
      );
    }
    if (!isReturn) {
      // Lines from parcels A, B and A make two batches: two lines of A, then one of B. No batch is
      // empty, so `batch[0]` exists and its parcel is that of the whole batch.
      return sendInTurn(groupByParcel(lines), (batch) => {
        const cancelData = batch.map((line) => itemOf(line, false));
        return call('POST', 'cancel', { cancelData, fulfillmentId: batch[0].parcel, orderNo: order.code });
      });
    }
    // Nothing can be sent without them.
    if (!address || !option) return { done: [], refused: lines, unknown: [] };
    // One batch, so the return is a single request, whatever parcels its lines come from.
    return sendInTurn([lines], () => {
      // Returns need the order's record id, other requests its number.
      const orderId = order.recordId || order.code;
      // The path below takes its id from this body, so the two can't differ.
      const body = returnBody({ orderId, lines, option, address, email });
      return call('POST', `return/${encodeURIComponent(body.OrderId)}`, body);
    });
  },

  async getRefundOptions(request) {
    const { order, isReturn, lines, address, shopperEmail = '' } = request;
    const isHybrisOrder = order.source === 'hybris';
    // `isHybrisOrder` chooses the format of the lines here and the receiver below, so both must
    // change together.
    const data = {
      orderCode: order.code,
      isReturn,
      addressId: address?.id,
      itemData: isHybrisOrder ? hybrisLines(request) : lines.map((line) => itemOf(line, isReturn)),
      isHybrisOrder,
      userEmailID: shopperEmail,
    };
    return isHybrisOrder
      ? BLCustomerRepository.getHybrisRefundOptions(order.code, { email: shopperEmail }, data)
      : call('POST', 'refund-options', data);
  },

  getReturns: async (orderId) => ({
    records: await call<Json[]>('GET', `return-status/${encodeURIComponent(orderId)}`, undefined, {
      expects: 'list',
      mayBeNone: true,
    }),
  }),

  getCashback: (orderId) => call('GET', `cashback/${encodeURIComponent(orderId)}`),

  sendCardsAgain: (orderId, lineId) =>
    call('POST', `gift-cards/${encodeURIComponent(orderId)}/${encodeURIComponent(lineId)}/resend`, {}),
  withdraw: (returnId) => call('POST', 'return-cancellation', { returnId }),
};
