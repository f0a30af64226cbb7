import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall, findCartIdsToPay } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { readValidation } from '@/features/cart/models/CartValidation';
import { I18nService } from '@/i18n/I18nService';
import type { TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { formatGatewayExpiry } from './cardRules';
import { buildHybrisCardPage } from './gatewayForms';
import { readCard } from './hybris/readCard';

interface AddedCard {
  id?: string | number;
  cart?: { paymentInfo?: { id?: string | number } };
}

export const cardGateway = {
  /** Returns the page that will send the card to its gateway. */
  async requestTokenOrBuildPage(card: TypedCard): Promise<string | TokenisedCard> {
    const { number, holder, cardType, isKept } = card;
    return buildHybrisCardPage({
      ...(await BillingRepository.getGatewayRequest(await buildCartCall(await findCartIdsToPay()))),
      customerCardType: cardType || 'CRDC',
      customerCardName: '',
      customerNameOnCard: holder,
      customerCardNo: number,
      customerCardExpiry: formatGatewayExpiry(card),
      merchantParam4: isKept ? 'true' : undefined,
    });
  },

  /** Reads the gateway's response. Throws the problem of the card. */
  readTokenisedCard(answer: unknown): TokenisedCard {
    const response: AddedCard = Object(answer);
    const paymentInfo = response.cart?.paymentInfo ?? {};
    const id = response.id ?? paymentInfo.id;
    const [problem] = readValidation(response).globalErrors;
    if (problem || !id) {
      // Without an error code, the text must not blame the card.
      const { description } = ConfigHelper.getPaymentErrorMessages(problem?.statusCode ?? '');
      throw new ApiClientError(description || I18nService.t('checkOut:addCardFailed'));
    }
    return { card: { ...readCard({ ...paymentInfo, id }), isTyped: true } };
  },
};
