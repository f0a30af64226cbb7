import { ApiClientError } from '@/api/ApiClientError';
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import {
  CheckoutRepository,
  type PaymentTokenizationDetails,
} from '@/features/cart/broadleaf/CheckoutRepository';
import { findCartIdToPay } from '@/features/cart/currentCart';
import { I18nService } from '@/i18n/I18nService';
import { cardNumber } from '@/utils/cardNumber';
import { encodePaymentContext, getOrderEmail } from '../checkout/broadleaf/encodePaymentContext';
import type { PayingCard } from '../checkout/Checkout';
import type { TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { buildSelfSubmittingPage, type Field } from './buildSelfSubmittingPage';
import { formatGatewayExpiry } from './cardRules';

/** The gateway that takes orders as a form and names itself in it. */
export const SECOND_GATEWAY = 'CHECKOUT_COM';

export interface CardRecord extends Pick<PayingCard, 'id' | 'holder' | 'number' | 'month' | 'year'> {
  type?: string;
  isDefault?: boolean;
}

export function readCard(record: CardRecord): PayingCard {
  const { id, holder, number, month, year, type = '', isDefault = false } = record;
  const isLocal = type === 'OMAN_NET' || type === 'MADA';
  return {
    id,
    holder,
    number,
    bin: cardNumber.binOf(number),
    network: isLocal ? type : (cardNumber.networkOf(number, ConfigHelper.getMadaCardBins()) ?? type),
    month,
    year,
    isExpired: cardNumber.isExpired(year, month),
    isDefault,
  };
}

/** The answer may name no more than the token, or the account of a card that was saved at once and pays like others. */
function readTokenisedCard(answer: unknown, { number, ...typedCard }: TypedCard): TokenisedCard {
  const record: Record<string, unknown> = Object(answer);
  const id = record.token_name || (record.displayAttributes && record.id);
  if (!id) throw new ApiClientError(I18nService.t('checkOut:addCardFailed'));
  const card = readCard({ ...typedCard, id: String(id), number: cardNumber.maskMiddle(number) });
  return record.token_name ? { card: { ...card, isCvvSent: true }, record } : { card };
}

/** The first gateway accepts a card only from a page. */
async function buildCardPage(
  details: PaymentTokenizationDetails,
  card: TypedCard,
  cartId: string,
): Promise<string> {
  const { cvv, isKept } = card;
  // A page for "CREATE_TOKEN" has no field for the security code.
  const isCvvInPage = details.service_command !== 'CREATE_TOKEN';
  const context = { saveForFuture: isKept, ...(!isCvvInPage && { cvv }) };
  const fields: Field[] = [
    ['card_holder_name', card.holder],
    ['card_number', card.number],
    ['expiry_date', formatGatewayExpiry(card)],
    ['card_security_code', isCvvInPage ? cvv : undefined],
    ['language', details.language],
    ['return_url', details.acceptUrl],
    ['service_command', details.service_command],
    ['signature', details.signature],
    ['access_code', details.access_code],
    ['merchant_extra1', card.cardType || details.merchant_extra1 || 'CRDC'],
    ['merchant_extra2', (details.merchant_extra2 || getOrderEmail()).replaceAll('=', '')],
    ['merchant_extra3', await encodePaymentContext(cartId, context)],
    ['merchant_extra4', details.merchant_extra4 || undefined],
    ['merchant_identifier', details.merchant_identifier],
    ['merchant_reference', details.merchant_reference],
  ];
  return buildSelfSubmittingPage(
    details.actionUrl,
    fields.filter(([, value]) => value !== undefined),
    '<meta http-equiv="Content-Type" content="application/json;charset=UTF-8">' +
      '<meta http-equiv="Upgrade-Insecure-Requests" content="1">',
    ' accept-charset="utf-8"',
  );
}

/** The second gateway answers at once. It needs no cart or e-mail address. */
async function requestCardToken(
  { actionUrl, publicKey = '' }: PaymentTokenizationDetails,
  card: TypedCard,
): Promise<TokenisedCard> {
  const { number, holder: name, month, year, cvv, isKept } = card;
  const answer = await outsideClient(actionUrl).request<{ token?: string }>({
    method: 'post',
    url: '',
    headers: { Authorization: publicKey },
    data: {
      type: 'card',
      number,
      name,
      expiry_month: Number(month),
      expiry_year: 2000 + Number(year.slice(-2)),
      cvv,
    },
  });
  const record = {
    payment_service: SECOND_GATEWAY,
    token_name: answer?.token,
    card_number: cardNumber.maskMiddle(number),
    card_holder_name: name,
    expiry_date: formatGatewayExpiry(card),
    save_card: String(isKept),
  };
  return readTokenisedCard(record, card);
}

export const cardGateway = {
  /** Sends the card to the gateway that the back end names, or returns the page that will send it. */
  async requestTokenOrBuildPage(card: TypedCard): Promise<string | TokenisedCard> {
    const cartId = await findCartIdToPay();
    const details = await CheckoutRepository.getPaymentTokenizationDetails(cartId);
    return details.gatewayType === SECOND_GATEWAY
      ? requestCardToken(details, card)
      : buildCardPage(details, card, cartId);
  },
  readTokenisedCard,
};
