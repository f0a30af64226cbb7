/*
 * Sends cancellations, returns and refund queries for Hybris orders through BLCustomerRepository.
 * Both calls carry the shopper's email and language, and both take their lines from hybrisLines,
 * so the options are asked for the same lines that are sent later.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { hybrisBody, hybrisLines } from '../hybrisLines';
import type { ReturnService as Service } from '../ReturnServiceTypes';
import { sendInTurn } from '../sendInTurn';

const shopperParams = (email = '') => ({ email, lang: ConfigHelper.getLanguage() });

/** Orders that the Hybris back end has taken are cancelled and returned there. */
export const hybrisReturns: Pick<Service, 'send' | 'getRefundOptions'> = {
  send: (request) =>
    sendInTurn([request.lines], () => {
      const { order, isReturn, address, shopperEmail } = request;
      // The address id goes along for returns only; an address in a cancellation is dropped here.
      return BLCustomerRepository.cancelHybrisOrder(
        order.code,
        { ...shopperParams(shopperEmail), isReturn, addressId: isReturn ? address?.id : '' },
        hybrisBody(request),
      );
    }),

  getRefundOptions: (request) =>
    BLCustomerRepository.getHybrisRefundOptions(request.order.code, shopperParams(request.shopperEmail), {
      orderCode: request.order.code,
      isReturn: request.isReturn,
      addressId: request.address?.id,
      itemData: hybrisLines(request),
      isHybrisOrder: true,
      userEmailID: request.shopperEmail,
    }),
};
