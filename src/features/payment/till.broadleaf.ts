import { BLService } from '@/api/broadleaf/BLService';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { CustomerUtils } from '@/features/account/broadleaf/CustomerUtils';
import { applyCode, takeBackCode } from '@/features/cart/broadleaf/applyCode';
import { BLCartUtils } from '@/features/cart/broadleaf/BLCartUtils';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { cartCalls } from '@/features/cart/broadleaf/cartCalls';
import { paidCartId } from '@/features/cart/broadleaf/currentCart';
import { kept, paidCart } from '@/features/cart/broadleaf/keepCart';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { isCardMode, paymentModes } from '@/features/orders/payment/paymentModes';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { Logger } from '@/utils/Logger';
import { cardGateway } from './broadleaf/cardGateway';
import { isRefusedByTabby } from './broadleaf/isRefusedByTabby';
import { type Account, type Details, readCheckout } from './broadleaf/readCheckout';
import { readPlans } from './readPlans';
import type { Till } from './TillTypes';

const store = () => StoreProviderService.getStore();
const service = () => BLService.getInstance();

const orNone = async <Entry>(call: Promise<Entry[]>): Promise<Entry[]> => {
  try {
    return await call;
  } catch (error) {
    Logger.warn('A part of the payment step is missing', error);
    return [];
  }
};

const customerId = (): string => UserSelector.getLoginResponse(store().getState())?.customer_id ?? '';

async function savedCards(): Promise<Details['savedCards']> {
  const id = customerId();
  if (!id) return [];
  const params = { offset: 0, forward: true, size: 50 };
  const page = await service().getCustomerSavedCards({ customerId: id, params });
  return CustomerUtils.convertBLCardToSavedCard(page) as Details['savedCards'];
}

const accounts = async (): Promise<Account[]> => {
  const id = customerId();
  return id ? BLCustomerRepository.getCreditAccounts({ customerId: id }) : [];
};

const change = (name: string, send: (cartId: string) => Promise<unknown>): Promise<void> =>
  changeCart({
    name,
    unknownReason: 'checkOut:oopsError',
    async send() {
      await send(await paidCartId());
    },
  });

const keep = (call: (cartId: string) => Promise<BroadleafCart>) => (cartId: string) => kept(call(cartId));

/** A card's bank may take something off; without a card that is put back. */
async function priceFor(cartId: string, bin: string): Promise<void> {
  const held = paidCart();
  if (String(held?.internalAttributes?.paymentCardBins ?? '') === bin) return;
  await kept(
    CheckoutRepository.getCartAfterSmartPayCharge({
      cartId,
      version: (held?.version ?? 0) + 1,
      isSmartPayChargeEnabled: false,
      binNumber: Number(bin) || 0,
      locale: ConfigHelper.getHeaderLocale(),
      currency: ConfigHelper.getBLCAPICurrencyCode(),
    }),
  );
}

async function tellMode(cartId: string, mode: string): Promise<void> {
  const held = paidCart();
  const group = held && (BLCartUtils.getNonVirtualFulfillmentGroup(held) ?? held.fulfillmentGroups?.[0]);
  if (!group || group.attributes?.paymentMode === mode) return;
  await cartCalls.updateFulfillmentGroupInCart({
    cartId,
    fulfillmentGroupID: group.referenceNumber ?? '',
    fulfillmentGroupRequest: {
      attributes: {
        COD_STATUS: mode === paymentModes.COD ? 'SELECTED' : 'NOT_SELECTED',
        paymentMode: mode,
        SSE_STATUS_CHECK: false,
        // These replace all that the group had.
        rmsStoreCode: ConfigHelper.isFulfillmentModuleEnabled() ? await StorageService.getRmsStoreCode() : '',
        addressRefId: group.attributes?.addressRefId ?? '',
        regionCode: group.attributes?.regionCode ?? '',
      },
    },
    options: { headers: await blHeaders.device() },
  });
}

const giftCard = (giftCardNo: string, pinCode: string, transactionType: 'debit' | 'credit') =>
  keep((cartId) =>
    CheckoutRepository.getGiftCardValidation(
      { giftCardRequest: { giftCardNo, pinCode }, transactionType },
      cartId,
    ),
  );

export const till: Till = {
  read: readCheckout,
  load: () =>
    change('getPaymentOptions', async (cartId) => {
      const isOver = visitNow();
      const [, options, cards, money, isTabbyRefused] = await Promise.all([
        cartCalls.getCart(cartId),
        CheckoutRepository.getPaymentOptions(cartId),
        orNone(savedCards()),
        orNone(accounts()),
        isRefusedByTabby(cartId),
      ]);
      const details: Details = { options, savedCards: cards, accounts: money, isTabbyRefused };
      if (!isOver()) store().dispatch(CartActions.getBillingDetailsSuccess(details));
    }),
  lookAgain: () => change('getCart', cartCalls.getCart),
  choose: ({ mode, card }, isMeant) =>
    change('changePayMode', async (cartId) => {
      if (!isMeant()) return;
      await tellMode(cartId, mode);
      await priceFor(cartId, isCardMode(mode) ? (card?.bin ?? '') : '');
    }),
  priceForCard: (bin) => change('cardBinPromotion', (cartId) => priceFor(cartId, bin)),
  async cardPromos() {
    const { promoMessages = [] } = await CheckoutRepository.getCardPromotions();
    return promoMessages;
  },
  async plansFor(cardBinNumber) {
    const amount = {
      amount: readCheckout(store().getState())?.total ?? 0,
      currency: ConfigHelper.getBLCAPICurrencyCode(),
    };
    return readPlans(await CheckoutRepository.getInstallmentData({ amount, language: 'en', cardBinNumber }));
  },
  payWithCredit: (applyCredit) =>
    change(
      'updateCartWithStoreCredit',
      keep((cartID) =>
        CheckoutRepository.updateCartWithStoreCredit({
          cartID,
          accountNumber: readCheckout(store().getState())?.purse?.account,
          applyCredit,
        }),
      ),
    ),
  payWithPoints: (points) =>
    change(
      'redeemPoints',
      keep((cartId) => CheckoutRepository.redeemPoints(cartId, points)),
    ),
  addGiftCard: (number, pin) => change('applyGiftCards', giftCard(number, pin, 'debit')),
  removeGiftCard: (id) => change('deleteGiftCards', giftCard(id, '', 'credit')),
  addCode: (code) =>
    change(
      'applyVouchers',
      keep((cartId) => applyCode('payment', cartId, code)),
    ),
  removeCode: (code) =>
    change(
      'deleteVouchers',
      keep((cartId) => takeBackCode(cartId, code)),
    ),

  sendCard: async (card) => cardGateway.send(card, await paidCartId()),
  cardFrom: cardGateway.read,
};
