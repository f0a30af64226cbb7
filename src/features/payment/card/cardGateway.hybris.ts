import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import type { CartCall } from '@/features/cart/hybris/CartRepository';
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

/** The page that sends a typed card to the gateway, and the gateway’s answer. */
export const cardGateway = {
  async buildCardPage(card: TypedCard, call: CartCall): Promise<string> {
    const { number, holder, cardType, isKept } = card;
    return buildHybrisCardPage({
      ...(await BillingRepository.getGatewayRequest(call)),
      customerCardType: cardType || 'CRDC',
      customerCardName: '',
      customerNameOnCard: holder,
      customerCardNo: number,
      customerCardExpiry: formatGatewayExpiry(card),
      merchantParam4: isKept ? 'true' : undefined,
    });
  },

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
