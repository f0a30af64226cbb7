import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BillingRepository, type Repriced } from '@/features/cart/hybris/BillingRepository';
import { type CartCall, CartRepository } from '@/features/cart/hybris/CartRepository';
import { callFor, paidIds } from '@/features/cart/hybris/currentCart';
import { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { cartSettled } from '@/features/cart/services/cartSettled';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { isCardMode } from '@/features/orders/waysToPay';
import { formerMode, reservedSlots } from '@/features/shipping/hybris/initialChoice';
import { slotIdOf } from '@/features/shipping/models/deliveryChoice';
import { I18nService } from '@/i18n/I18nService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import type { Gateway } from './CheckoutGatewayTypes';
import { cardGateway } from './hybris/cardGateway';
import { cardOf } from './hybris/cardOf';
import { cardIdOf, type Details, readCheckout, takesPlans } from './hybris/readCheckout';
import { readPlans } from './readPlans';

const store = () => StoreProviderService.getStore();
const held = () => CartSelector.getBillingDetails(store().getState()) as Details | null;

const ids = async (): Promise<CartIds> => (await paidIds()) ?? {};

type Send = (call: CartCall) => Promise<Details>;

/** Makes a change, and shows everything as it is after it. */
function change(name: string, build: Parameters<typeof callFor>[2], send: Send, params = {}): Promise<void> {
  return changeCart({
    name,
    unknownReason: 'common:genericError',
    cartId: async () => (await ids()).cartId ?? '',
    async send() {
      const isOver = visitNow();
      const details = await send(await callFor(await ids(), { fields: 'FULL', ...params }, build));
      if (!isOver()) store().dispatch(CartActions.getBillingDetails.done(details));
    },
  });
}

const readAgain = async (): Promise<Details> =>
  BillingRepository.getBilling(await callFor(await ids(), { fields: 'FULL' }));

/** The new cart replaces the plans for its card, but the list of banks stays. */
function repriced(details: Details, answer: Repriced, mode = details.selectedPayMode): Details {
  const { status, message, cart, installmentData } = answer;
  if (status === 'FAILED') throw new ApiClientError(message || I18nService.t('common:genericError'));
  return {
    ...details,
    cart: { deliveryAddress: details.cart.deliveryAddress, ...(cart ?? details.cart) },
    selectedPayMode: cart?.paymentMode?.code ?? mode,
    installmentData: installmentData ?? { emiBankDetails: details.installmentData?.emiBankDetails },
  };
}

/** The card that is being typed: no cart remembers it. */
let typed = { cardBinNumber: '', lastFourDigits: '' };
const forgetTyped = (): void => {
  typed = { cardBinNumber: '', lastFourDigits: '' };
};

/** Bank discounts depend on the amount left to pay, so the card is sent again when that has changed. */
async function withCard(details: Details): Promise<Details> {
  const { selectedPayMode: payMode = '', creditCardPaymentInfos = [], cart } = details;
  if (!isCardMode(payMode)) return details;
  const { cardBinPromotion, changePayMode } = BillingRepository;
  const card = creditCardPaymentInfos.map(cardOf).find(({ id }) => id === cardIdOf(cart));
  try {
    if (typed.cardBinNumber) {
      const call = await callFor(await ids(), { fields: 'DEFAULT', ...typed });
      return repriced(details, await cardBinPromotion(call));
    }
    if (!card) return details;
    const params = { fields: 'DEFAULT', payMode, cardBinNumber: card.bin, paymentInfoId: card.id };
    return repriced(details, await changePayMode(await callFor(await ids(), params, {})));
  } catch {
    return details;
  }
}

/** Reads the rest after changes whose answer doesn't have everything. */
const afterwards = async (): Promise<Details> => withCard(await readAgain());

const readDetails = () => change('getBillingDetails', undefined, BillingRepository.getBilling);

export const CheckoutGateway: Gateway = {
  read: readCheckout,
  load() {
    forgetTyped();
    return readDetails();
  },
  // A refused order leaves the cart as it was.
  recover: async () => {},
  lookAgain: readDetails,
  async bookedSlot() {
    const answer = await CartRepository.getShippingDetails(await callFor(await ids(), { fields: 'FULL' }));
    const details = ObjectMapper.deserialize(ShippingDetails, answer);
    return slotIdOf({ mode: formerMode(details), slots: reservedSlots(details) });
  },
  async choose({ mode, card }, isMeant) {
    forgetTyped();
    const params = {
      fields: 'DEFAULT',
      payMode: mode,
      ...(isCardMode(mode) && card && { cardBinNumber: card.bin, paymentInfoId: card.id }),
    };
    const send: Send = async (call) => {
      const details = held();
      if (!details || !isMeant()) return readAgain();
      return repriced(details, await BillingRepository.changePayMode(call), mode);
    };
    await change('changePayMode', {}, send, params);
  },
  isChosen({ mode, card }) {
    const checkout = readCheckout(store().getState());
    return checkout?.mode === mode && (!isCardMode(mode) || !card || checkout.cardId === card.id);
  },
  priceForCard(cardBinNumber, lastFourDigits = '') {
    typed = { cardBinNumber, lastFourDigits };
    const send: Send = async (call) => {
      const answer = await BillingRepository.cardBinPromotion(call);
      return repriced(held() ?? (await readAgain()), answer);
    };
    return change('cardBinPromotion', undefined, send, { fields: 'DEFAULT', ...typed });
  },
  async cardPromos() {
    await cartSettled();
    return held()?.cardPromos ?? [];
  },
  async plansFor() {
    // Plans arrive with the price for the card.
    await cartSettled();
    const details = held();
    return details && takesPlans(details) ? readPlans(details.installmentData?.installmentDetails) : [];
  },
  payWithCredit: (isSelected) => change('selectWallet', { isSelected }, BillingRepository.selectWallet),
  payWithPoints: (points) =>
    change('redeemPoints', undefined, async ({ pathParams, params }) => {
      await BillingRepository.redeemPoints({
        pathParams,
        params,
        data: { points, cartId: pathParams.guid || pathParams.cartId },
      });
      return afterwards();
    }),
  addGiftCard: (cardNumber, pin) =>
    change('applyGiftCards', { cardNumber, pin }, async (call) => {
      await BillingRepository.applyGiftCards(call);
      return afterwards();
    }),
  removeGiftCard: (giftCardPId) =>
    change('deleteGiftCard', { appId: ConfigHelper.getAppId(), giftCardPId }, async (call) => {
      await BillingRepository.deleteGiftCard(call);
      return afterwards();
    }),
  addCode: (voucherId) =>
    change('applyVouchers', { voucherId }, async (call) => {
      await BillingRepository.applyVoucher(call);
      return afterwards();
    }),
  removeCode: (code) =>
    change('deleteVoucher', undefined, async (call) => {
      await BillingRepository.deleteVoucher(call, code);
      return afterwards();
    }),

  sendCard: async (card) => cardGateway.send(card, await callFor(await ids())),
  cardFrom: cardGateway.read,
};
