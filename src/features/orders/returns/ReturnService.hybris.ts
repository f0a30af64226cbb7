/*
 * Cancels and returns order lines at the Hybris back end and asks it for refund options, existing
 * returns and gift card emails. Each call resolves its path with shopperPath and takes its query
 * from params, then goes out through CommerceClient. Request lines get their form from hybrisLines
 * and hybrisBody; send also passes through sendInTurn, which supplies the outcome that callers
 * receive.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { hybrisBody, hybrisLines } from './hybrisLines';
import type { ReturnService as Service } from './ReturnServiceTypes';
import { sendInTurn } from './sendInTurn';

type Json = Record<string, unknown>;

const names = callNames.orders;
const { shopperPath } = CommonService;

/**
 * Extra fields are spread last, so a caller that passes its own fields value replaces DEFAULT.
 */
const params = (extra: Json = {}) => ({ fields: 'DEFAULT', ...extra });

const postRequest = async (path: string, apiName: string): Promise<unknown> =>
  CommerceClient.post(await shopperPath(path), {}, params(), { apiName });

export const ReturnService: Service = {
  // The callback ignores which group it runs for and sends the whole request, so the list must
  // hold one group with all the lines.
  send: (request) =>
    sendInTurn([request.lines], async () => {
      const { order, isReturn, address } = request;
      // Without an address the query has no addressId key at all.
      return CommerceClient.post(
        await shopperPath(`orders/${encodeURIComponent(order.code)}/cancelreturn`),
        hybrisBody(request),
        params({ isReturn, ...(address && { addressId: address.id }) }),
        { apiName: names.createCancelReturnForOrder },
      );
    }),

  async getRefundOptions(request) {
    const { order, isReturn, address } = request;
    return CommerceClient.post<Json>(
      await shopperPath(`orders/${encodeURIComponent(order.code)}/refundoptions`),
      { addressId: address?.id, isReturn, orderCode: order.code, itemData: hybrisLines(request) },
      params({ isReturn }),
      { apiName: names.getRefundOptions },
    );
  },

  getReturns: async (orderId) =>
    CommerceClient.get<Json>(await shopperPath(`orders/${encodeURIComponent(orderId)}/returns`), params(), {
      apiName: names.getOrderReturnDetails,
      mayBeNone: true,
    }),

  // The order itself brings its cashback in Hybris.
  getCashback: async () => ({}),

  sendCardsAgain: (orderId, lineId) =>
    postRequest(
      `orders/${encodeURIComponent(orderId)}/giftcards/${lineId}/resend`,
      names.resendGiftCardActivationEmail,
    ),
  withdraw: (rma) => postRequest(`returns/${encodeURIComponent(rma)}/cancel`, names.cancelReturn),
};
