import { createSelector } from '@reduxjs/toolkit';
import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { type Billing, BillingRepository } from '@/features/cart/hybris/BillingRepository';
import type { CartCall } from '@/features/cart/hybris/CartRepository';
import { callFor, currentIds } from '@/features/cart/hybris/currentCart';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { cartSettled } from '@/features/cart/services/cartSettled';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import type { PickUpPlace } from '@/features/orders/models/Order';
import { getPaymentRequestHTMLFrom } from '@/features/orders/payment/gatewayForms';
import { paymentModeTitle } from '@/features/orders/payment/modeTexts';
import type { PaymentMode } from '@/features/orders/payment/offeredModes';
import { isCardMode, paymentModes } from '@/features/orders/payment/paymentModes';
import { formerMode } from '@/features/shipping/hybris/initialChoice';
import { I18nService } from '@/i18n/I18nService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import type { Checkout, Destination } from './Checkout';
import { destinationOf } from './destinationOf';
import { cardOf } from './hybris/cardOf';
import { paymentRows } from './paymentRows';
import { readBanks, readPlans } from './readPlans';
import type { CardPromo, Till, TypedCard } from './TillTypes';

interface Details extends Billing {
  availablePaymentModes?: Omit<PaymentMode, 'name'>[];
  creditCardPaymentInfos?: object[];
  codCost?: { value: number };
  installmentData?: unknown;
  cardPromos?: CardPromo[];
  isOvantiPay?: boolean;
  isClickCollect?: boolean;
  isCrossBorderTransaction?: boolean;
}

const store = () => StoreProviderService.getStore();

/** What is collected names its place at each article. */
function whereTo(cart: Cart): Destination | undefined {
  const place = cart.entries[0]?.deliveryPointOfService as Partial<PickUpPlace> | undefined;
  if (!place?.name) return destinationOf(cart.deliveryAddress, 'home');
  const lines = [place.formattedAddress, place.workingHours].filter((line) => line !== undefined);
  return { kind: formerMode({ cart }), name: place.name, lines };
}

const { isTabbyOffered, isTamaraOffered, isPaypalOffered, isCashBlocked } = RecommendationSelector;

/** Ways to pay that this shopper is not to see. */
const hiddenModes = createSelector(
  [isTabbyOffered, isTamaraOffered, isPaypalOffered],
  (hasTabby, hasTamara, hasPaypal): string[] => [
    ...(hasTabby ? [] : [paymentModes.TABBY, paymentModes.TABBY_INSTALLMENT]),
    ...(hasTamara ? [] : [paymentModes.TAMARA_INSTALLMENTS]),
    ...(hasPaypal || !ConfigHelper.abTestPaypal() ? [] : [paymentModes.PAYPAL]),
    // Its cards are then paid like any other.
    ...(ConfigHelper.getCountryCode() === 'om' && ConfigHelper.isOmanNetCreditCardEnabled()
      ? [paymentModes.OMANNET]
      : []),
  ],
);

const read = createSelector(
  [CartSelector.getBillingDetails, hiddenModes, isCashBlocked],
  (json, hidden, isBlocked): Checkout | null => {
    const details = json as Details | null;
    if (!details?.cart || !details.availablePaymentModes) return null;
    const cart = ObjectMapper.deserialize(Cart, details.cart);
    const supported = ConfigHelper.getSupportedPaymentModes();
    const modes = details.availablePaymentModes.filter(
      ({ code }) => supported.includes(code) && !hidden.includes(code),
    );
    const cash = modes.find(({ code }) => code === paymentModes.COD);
    const wallet = cart.availableWalletFundAmount.value;
    const {
      pointsAvailable = 0,
      conversionRate = 0,
      maximumRedeemablePoints = 0,
    } = (cart.loyaltyInfo ?? {}) as Record<string, number>;
    return {
      cart,
      ids: { cartId: cart.code, guid: cart.guid },
      total: cart.totalPrice.value,
      dollars: cart.totalPriceInUSD.value,
      missingForFree:
        details.isClickCollect || cart.isHaveGdmsProduct ? 0 : (cart.remainAmtToFreeShipNonGDMS ?? 0),
      modes: modes.map((mode) => ({
        ...mode,
        name: paymentModeTitle(mode.code),
        enabled: mode.enabled && !(isBlocked && mode.code === paymentModes.COD),
      })),
      mode: details.selectedPayMode ?? '',
      cards: (details.creditCardPaymentInfos ?? []).map(cardOf),
      cardId: details.selectedPaymentInfo ?? '',
      pricedBin: '',
      cashFee: details.codCost?.value ?? 0,
      isBarredFromCash: cash?.threshold === 0,
      isCashBlocked: isBlocked,
      isCollected: details.isClickCollect ?? false,
      destination: whereTo(cart),
      isFromAbroad: details.isCrossBorderTransaction,
      purse:
        details.isOvantiPay && wallet > 0
          ? { kind: 'wallet', balance: wallet, used: cart.totalWalletRedeemAmount.value }
          : undefined,
      points:
        pointsAvailable > 0 && !details.isCrossBorderTransaction
          ? {
              available: pointsAvailable,
              worth: conversionRate,
              most: Math.min(pointsAvailable, maximumRedeemablePoints),
              used: cart.loyaltyDiscount.value,
            }
          : undefined,
      emiBanks: readBanks(details.installmentData),
      cardSaving: cart.cardSaving,
      rows: paymentRows(cart),
    };
  },
);

/** Of the cart that is being paid: the basket, or what is bought beside it. */
async function ids(): Promise<CartIds> {
  const held = read(store().getState());
  return held?.ids ?? (await currentIds()) ?? {};
}

type Send = (call: CartCall) => Promise<unknown>;

/** Makes a change, and shows everything as it is after it. */
function change(name: string, build: Parameters<typeof callFor>[2], send: Send, params = {}): Promise<void> {
  return changeCart({
    name,
    unknownReason: 'checkOut:oopsError',
    async send() {
      const isOver = visitNow();
      const answer = (await send(
        await callFor(await ids(), { fields: 'FULL', ...params }, build),
      )) as Billing;
      if (!isOver()) store().dispatch(CartActions.getBillingDetailsSuccess(answer));
    },
  });
}

const readAgain = async (): Promise<Billing> =>
  BillingRepository.getBilling(await callFor(await ids(), { fields: 'FULL' }));

/** Of the card that is being typed: no cart remembers it. */
let typedBin = '';

/** What a card's bank takes off goes by what is left to pay, so a card is told anew when that has changed. */
async function withCard(answer: Billing): Promise<Billing> {
  const {
    selectedPayMode: payMode = '',
    selectedPaymentInfo: id,
    creditCardPaymentInfos = [],
  } = answer as Details;
  if (!isCardMode(payMode)) return answer;
  if (typedBin) {
    const call = await callFor(await ids(), { fields: 'FULL', cardBinNumber: typedBin });
    return BillingRepository.cardBinPromotion(call).catch(() => answer);
  }
  const card = creditCardPaymentInfos.map(cardOf).find((one) => one.id === id);
  if (!card) return answer;
  const params = { fields: 'FULL', payMode, cardBinNumber: card.bin, paymentInfoId: card.id };
  const call = await callFor(await ids(), params, {});
  return BillingRepository.changePayMode(call).catch(() => answer);
}

const readDetails = () => change('getBillingDetails', undefined, BillingRepository.getBilling);

const INVALID = 'checkout.card.invalid.details.error';

interface AddedCard {
  id?: string;
  paymentInfo?: object & { id?: string };
  cartValidationResponse?: { globalErrors?: { statusCode?: string }[] };
}

export const till: Till = {
  read,
  load() {
    typedBin = '';
    return readDetails();
  },
  lookAgain: readDetails,
  async choose({ mode, card }, isMeant) {
    typedBin = '';
    const params = {
      payMode: mode,
      ...(isCardMode(mode) && card && { cardBinNumber: card.bin, paymentInfoId: card.id }),
    };
    await change(
      'changePayMode',
      {},
      (call) => (isMeant() ? BillingRepository.changePayMode(call) : readAgain()),
      params,
    );
  },
  priceForCard(cardBinNumber) {
    typedBin = cardBinNumber;
    return change('cardBinPromotion', undefined, BillingRepository.cardBinPromotion, { cardBinNumber });
  },
  async cardPromos() {
    await cartSettled();
    const details = CartSelector.getBillingDetails(store().getState()) as Details | null;
    return details?.cardPromos ?? [];
  },
  async plansFor() {
    // They come with the price for the card.
    await cartSettled();
    const details = CartSelector.getBillingDetails(store().getState()) as Details | null;
    return readPlans(details?.installmentData);
  },
  payWithCredit: (isSelected) => change('selectWallet', { isSelected }, BillingRepository.selectWallet),
  payWithPoints: (points) =>
    change('redeemPoints', undefined, async ({ pathParams, params }) => {
      await BillingRepository.redeemPoints({
        pathParams,
        params,
        data: { points, cartId: pathParams.guid || pathParams.cartId },
      });
      return withCard(await readAgain());
    }),
  addGiftCard: (cardNumber, pin) =>
    change('applyGiftCards', { cardNumber, pin }, async (call) =>
      withCard(await BillingRepository.applyGiftCards(call)),
    ),
  removeGiftCard: (giftCardPId) =>
    change('deleteGiftCard', { giftCardPId }, async (call) =>
      withCard(await BillingRepository.deleteGiftCard(call)),
    ),
  addCode: (voucherId) =>
    change('applyVouchers', { voucherId }, async (call) => {
      await BillingRepository.applyVoucher(call);
      return withCard(await readAgain());
    }),
  removeCode: (code) =>
    change('deleteVoucher', undefined, async (call) => {
      await BillingRepository.deleteVoucher(call, code);
      return withCard(await readAgain());
    }),

  async sendCard({ number, holder, month, year, kind, isKept }: TypedCard) {
    const gateway = await BillingRepository.getCardGateway(await callFor(await ids()));
    return getPaymentRequestHTMLFrom({
      ...gateway,
      customerCardType: kind || 'CRDC',
      customerCardName: '',
      customerNameOnCard: holder,
      customerCardNo: number,
      customerCardExpiry: year.slice(-2) + month.padStart(2, '0'),
      merchantParam4: isKept ? 'true' : undefined,
    });
  },
  cardFrom(answer) {
    const { id, paymentInfo, cartValidationResponse } = (answer ?? {}) as AddedCard;
    const token = id ?? paymentInfo?.id;
    if (cartValidationResponse || !paymentInfo || !token) {
      const code = cartValidationResponse?.globalErrors?.[0]?.statusCode ?? INVALID;
      const { description } = ConfigHelper.getPaymentErrorMessages(code) ?? {};
      throw new ApiClientError(description || I18nService.t('checkOut:addCardFailed'));
    }
    return { card: { ...cardOf(paymentInfo), id: token, isTyped: true } };
  },
};
