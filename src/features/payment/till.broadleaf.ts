import { createSelector } from '@reduxjs/toolkit';
import { BLService } from '@/api/broadleaf/BLService';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { CustomerUtils } from '@/features/account/broadleaf/CustomerUtils';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { BLCartUtils } from '@/features/cart/broadleaf/BLCartUtils';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { cartCalls } from '@/features/cart/broadleaf/cartCalls';
import { paidCartId } from '@/features/cart/broadleaf/currentCart';
import { kept, paidCart } from '@/features/cart/broadleaf/keepCart';
import { isWalletAccount } from '@/features/cart/models/tenders.broadleaf';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import {
  getPaymentModes,
  type InstalmentInfo,
  type PaymentMethod,
} from '@/features/orders/payment/offeredModes';
import { isCardMode, paymentModes } from '@/features/orders/payment/paymentModes';
import { UserSelector } from '@/features/session/state/UserSelector';
import { modeOf } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { knownPromises } from '@/features/shipping/broadleaf/knownPromises';
import { withDeliveryDay } from '@/features/shipping/broadleaf/summaryRows';
import { promiseText } from '@/features/shipping/promiseText';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { Logger } from '@/utils/Logger';
import { cardGateway, cardOf } from './broadleaf/cardGateway';
import { isRefusedByTabby } from './broadleaf/isRefusedByTabby';
import type { Checkout, Points, Purse } from './Checkout';
import { destinationOf } from './destinationOf';
import { paymentRows } from './paymentRows';
import { readPlans } from './readPlans';
import type { Till } from './TillTypes';

interface Account {
  accountNumber: string;
  balance: number;
}

/** What the services tell beside the cart. */
interface Details {
  options: PaymentMethod[];
  savedCards: Partial<Record<string, string>>[];
  accounts: Account[];
  isTabbyRefused: boolean;
}

const store = () => StoreProviderService.getStore();
const service = () => BLService.getInstance();

/** The wallet comes before mere credit; one that is empty and unused is not shown. */
function purseOf(
  { accounts }: Details,
  { creditAccountNumber, storeCreditAmount }: BroadleafCart,
): Purse | undefined {
  const used = storeCreditAmount?.amount ?? 0;
  const account =
    accounts.find(({ accountNumber }) => accountNumber === creditAccountNumber) ??
    accounts.find(({ accountNumber, balance }) => isWalletAccount(accountNumber) && balance > 0) ??
    accounts.find(({ balance }) => balance > 0);
  return (
    account && {
      kind: isWalletAccount(account.accountNumber) ? 'wallet' : 'credit',
      balance: account.balance,
      used,
      account: account.accountNumber,
    }
  );
}

function pointsOf({ attributes = {}, loyaltyRedeemedPointsAmount }: BroadleafCart): Points | undefined {
  const {
    pointsAvailable = 0,
    conversionRate = 0,
    maximumRedeemablePoints = 0,
  } = (attributes.loyaltyInfo ?? {}) as Record<string, number>;
  if (pointsAvailable <= 0) return undefined;
  return {
    available: pointsAvailable,
    worth: conversionRate,
    most: Math.min(pointsAvailable, maximumRedeemablePoints),
    used: loyaltyRedeemedPointsAmount?.amount ?? 0,
  };
}

const read = createSelector(
  [
    CartSelector.getPaidBlCart,
    CartSelector.getPaidCart,
    CartSelector.getBillingDetails,
    CartSelector.getFreeDelivery,
    CartSelector.getGDMSType,
    knownPromises,
  ],
  (held, cart, json, freeDelivery, isLargeCart, promiseFor): Checkout | null => {
    const details = json as unknown as Details | null;
    if (!held || !cart || !details?.options) return null;
    const attributes = held.attributes ?? {};
    const group = BLCartUtils.getNonVirtualFulfillmentGroup(held) ?? held.fulfillmentGroups?.[0];
    const mode = String(group?.attributes?.paymentMode ?? paymentModes.CREDIT_CARD);
    const total = cart.totalPrice.value;
    const worth = (held.cartPricing?.total?.amount ?? total) - cart.CODCharge;
    const cashLimit = Number(attributes.codThresholdAmount ?? 0);
    const isCashTaken = attributes.isCodBarred !== true;
    const delivery = modeOf(group?.fulfillmentOption?.name);
    const disabled = ConfigHelper.getDisabledPaymentModes();
    return {
      cart,
      ids: { cartId: held.id, guid: held.id },
      total,
      dollars: cart.totalPriceInUSD.value,
      missingForFree: delivery === 'home' && !isLargeCart ? (freeDelivery?.missing ?? 0) : 0,
      modes: getPaymentModes(details.options, worth, attributes.bnplInstallmentsInfo as InstalmentInfo)
        .filter(
          ({ code }) =>
            !(details.isTabbyRefused && code === paymentModes.TABBY_INSTALLMENT) &&
            (!disabled.includes(code) ||
              (code === paymentModes.APPLEPAY && ConfigHelper.shouldOverrideApplePayDisabled())),
        )
        .map((option) =>
          option.code === paymentModes.COD
            ? {
                ...option,
                enabled: isCashTaken && (cashLimit === 0 || worth <= cashLimit),
                threshold: cashLimit,
              }
            : option,
        ),
      mode: total > 0 ? mode : paymentModes.ZERO_COST,
      cards: details.savedCards.map(cardOf),
      cardId: '',
      pricedBin: String(held.internalAttributes?.paymentCardBins ?? ''),
      cashFee: Number(attributes.codCharge ?? 0),
      isBarredFromCash: Number(attributes.codCategoryRestrictedItemCount ?? 0) > 0,
      isCollected: delivery === 'store',
      isAtPoint: delivery === 'point',
      destination:
        group?.address &&
        destinationOf(
          readCustomerAddress(group.address),
          delivery,
          String(group.address.name || group.address.fullName || ''),
        ),
      courierPromise: promiseFor(delivery).deliveryEstimateMessage,
      isSecondGateway: attributes.isApplePayCkoEnabled === true,
      purse: purseOf(details, held),
      points: pointsOf(held),
      cardSaving: Math.max(
        0,
        ...(held.adjustments ?? [])
          .filter(({ codeUsed }) => !codeUsed)
          .map(({ amount }) => amount?.amount ?? 0),
      ),
      rows: withDeliveryDay(paymentRows(cart, {}), cart, held, promiseText(promiseFor(delivery))),
    };
  },
);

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
  read,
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
  choose: ({ mode, card }, isMeant) =>
    change('changePayMode', async (cartId) => {
      if (!isMeant()) return;
      await tellMode(cartId, mode);
      await priceFor(cartId, isCardMode(mode) ? (card?.bin ?? '') : '');
    }),
  priceForCard: (bin) => change('cardBinPromotion', (cartId) => priceFor(cartId, bin)),
  cardPromos: () => CheckoutRepository.getCardPromotions(),
  async plansFor(cardBinNumber) {
    const amount = {
      amount: read(store().getState())?.total ?? 0,
      currency: ConfigHelper.getBLCAPICurrencyCode(),
    };
    const answer = await CheckoutRepository.getInstallmentData({ amount, language: 'en', cardBinNumber });
    return readPlans((answer as { data?: unknown } | null)?.data);
  },
  payWithCredit: (applyCredit) =>
    change(
      'updateCartWithStoreCredit',
      keep((cartID) =>
        CheckoutRepository.updateCartWithStoreCredit({
          cartID,
          accountNumber: read(store().getState())?.purse?.account,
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
      keep((cartId) => CheckoutRepository.applyOfferCode(cartId, code)),
    ),
  removeCode: (code) =>
    change(
      'deleteVouchers',
      keep((cartId) => CheckoutRepository.removeOfferCode(cartId, code)),
    ),

  sendCard: async (card) => cardGateway.send(card, await paidCartId()),
  cardFrom: cardGateway.read,
};
