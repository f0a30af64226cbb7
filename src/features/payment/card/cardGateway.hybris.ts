import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall, findCartIdsToPay } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { readValidation } from '@/features/cart/models/CartValidation';
import { I18nService } from '@/i18n/I18nService';
import { cardNumber } from '@/utils/cardNumber';
import type { TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { buildSelfSubmittingPage } from './buildSelfSubmittingPage';
import { formatGatewayExpiry } from './cardRules';
import { readCard } from './hybris/readCard';

interface AddedCard {
  id?: string | number;
  cart?: { paymentInfo?: { id?: string | number } };
}

export const cardGateway = {
  /** Returns the page that will send the card to its gateway. */
  async requestTokenOrBuildPage(card: TypedCard): Promise<string | TokenisedCard> {
    const call = await buildCartCall(await findCartIdsToPay());
    const request = await BillingRepository.getGatewayRequest(call);
    // The gateway reads the fields by name, and signs them in this order.
    return buildSelfSubmittingPage(request.redirect, [
      ['customer_card_type', card.cardType || 'CRDC'],
      ['merchant_param3', request.merchantParam3],
      ['response_type', 'JSON'],
      ['customer_name_on_card', card.holder],
      ['accept_url', request.acceptUrl],
      ['customer_card_name', ''],
      ['customer_phone_no', request.customerPhoneNo],
      ['customer_email', request.customerEmail],
      ['merchant_param2', request.merchantParam2],
      ['customer_card_no', card.number],
      ['sha_sign', request.shaSign],
      ['customer_issuer_bank', 'NA'],
      ['merchant_param1', request.merchantParam1],
      ['customer_card_expiry', formatGatewayExpiry(card)],
      ['customer_id', request.customerId],
      ...(card.isKept ? [['merchant_param4', 'true'] as const] : []),
    ]);
  },

  /** Reads the gateway's response, which may name no more than the card's id. Throws the problem of the card. */
  readTokenisedCard(answer: unknown, { number, holder, month, year }: TypedCard): TokenisedCard {
    const response: AddedCard = Object(answer);
    const paymentInfo = response.cart?.paymentInfo ?? {};
    const id = response.id ?? paymentInfo.id;
    const [problem] = readValidation(response).globalErrors;
    if (problem || !id) {
      // Without an error code, the text must not blame the card.
      const { description } = ConfigHelper.getPaymentErrorMessages(problem?.statusCode ?? '');
      throw new ApiClientError(description || I18nService.t('checkOut:addCardFailed'));
    }
    const typedCard = {
      accountHolderName: holder,
      cardNumber: cardNumber.maskMiddle(number),
      cardBinNumber: cardNumber.binOf(number),
      expiryMonth: month,
      expiryYear: year,
    };
    return { card: readCard({ ...typedCard, ...response, ...paymentInfo, id }) };
  },
};
