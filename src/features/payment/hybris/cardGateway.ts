import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import type { CartCall } from '@/features/cart/hybris/CartRepository';
import { I18nService } from '@/i18n/I18nService';
import type { TokenisedCard, TypedCard } from '../CheckoutGatewayTypes';
import { getPaymentRequestHTMLFrom } from '../gatewayForms';
import { cardOf } from './cardOf';

interface Problem {
  statusCode?: string;
}

/** Numbers may come as numbers, and a single error without a list. */
interface AddedCard {
  id?: string | number;
  cart?: { paymentInfo?: Partial<Record<'id' | 'expiryMonth' | 'expiryYear', string | number>> };
  cartValidationResponse?: { globalErrors?: Problem | Problem[] };
}

/** Sends a typed card to the gateway and reads its answer. */
export const cardGateway = {
  async send({ number, holder, month, year, kind, isKept }: TypedCard, call: CartCall): Promise<string> {
    return getPaymentRequestHTMLFrom({
      ...(await BillingRepository.getCardGateway(call)),
      customerCardType: kind || 'CRDC',
      customerCardName: '',
      customerNameOnCard: holder,
      customerCardNo: number,
      customerCardExpiry: year.slice(-2) + month.padStart(2, '0'),
      merchantParam4: isKept ? 'true' : undefined,
    });
  },

  read(answer: unknown): TokenisedCard {
    const { id, cart, cartValidationResponse } = (answer ?? {}) as AddedCard;
    const info = cart?.paymentInfo ?? {};
    const token = String(id ?? info.id ?? '');
    const [problem] = [cartValidationResponse?.globalErrors ?? []].flat();
    if (problem || !token) {
      // Without an answer nobody knows anything against the card.
      const { description } = ConfigHelper.getPaymentErrorMessages(problem?.statusCode ?? '');
      throw new ApiClientError(description || I18nService.t('checkOut:addCardFailed'));
    }
    const [expiryMonth, expiryYear] = [info.expiryMonth, info.expiryYear].map((part) => String(part ?? ''));
    return { card: { ...cardOf({ ...info, id: token, expiryMonth, expiryYear }), isTyped: true } };
  },
};
