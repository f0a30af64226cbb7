/*
 * Sends a wish to cancel or return Hybris goods, or to learn its refund options, through
 * BLCustomerRepository. The order is named by the wish's own orderId, and send examines the answer
 * before sendInTurn takes the call as finished.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { hybrisBody, hybrisLines } from '../hybrisLines';
import type { Returns } from '../ReturnServiceTypes';
import { checkSuccess, sendInTurn } from '../sendInTurn';

const shopper = (email = '') => ({ email, lang: ConfigHelper.getLanguage() });

/** Orders that the Hybris back end has taken are cancelled and returned there. */
export const hybrisOrders: Pick<Returns, 'send' | 'getRefundOptions'> = {
  send: (wish) =>
    sendInTurn([wish.lines], async () => {
      const { orderId, isReturn, address, email } = wish;
      const answer = await BLCustomerRepository.cancelHybrisOrder(
        orderId,
        { ...shopper(email), isReturn, addressId: isReturn ? address?.id : '' },
        hybrisBody(wish),
      );
      // The callback returns nothing, so a refusal inside a resolved answer reaches sendInTurn
      // only if this call throws.
      checkSuccess(answer);
    }),

  getRefundOptions: (wish) =>
    BLCustomerRepository.getHybrisRefundOptions(wish.orderId, shopper(wish.email), {
      orderCode: wish.orderId,
      isReturn: wish.isReturn,
      addressId: wish.address?.id,
      itemData: hybrisLines(wish),
      isHybrisOrder: true,
      userEmailID: wish.email,
    }),
};
