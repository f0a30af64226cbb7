import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import type { CreditAccount } from '@/features/account/broadleaf/MyCreditRepository';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getMainFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { isPaymentAwaited } from '@/features/cart/isPaymentAwaited';
import { isWalletNumber } from '@/features/cart/models/tenders.broadleaf';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { readDeliveryMode, selectPointOption } from '@/features/shipping/broadleaf/fulfillmentOptions';
import {
  readBookedSlot,
  readCollectionPoint,
  readDelivery,
  readDestinationId,
} from '@/features/shipping/broadleaf/readCartChoice';
import { selectPromiseByMode } from '@/features/shipping/broadleaf/selectPromiseByMode';
import { buildAmountRows } from '@/features/shipping/step/buildAmountRows';
import { promiseText } from '@/features/shipping/texts/promiseText';
import { flagOf } from '@/utils/flagOf';
import { type Amount, readAmount } from '@/utils/money';
import { getPricedBin } from '../card/broadleaf/pricedBin';
import { type CardRecord, readCard } from '../card/cardGateway';
import {
  type InstalmentInfo,
  type PaymentMethod,
  readPaymentOptions,
} from '../ways/broadleaf/readPaymentOptions';
import { readPaymentWayCode } from './broadleaf/readPaymentWayCode';
import type { Checkout, Points, Wallet } from './Checkout';
import { describeDestination } from './describeDestination';
import { readPayablePoints } from './readPayablePoints';

/** Data from the services beside the cart. */
export interface Details {
  options: PaymentMethod[];
  savedCards: CardRecord[];
  accounts: CreditAccount[];
  isTabbyRefused: boolean;
}

/** Tells whether the service says that the cart can't be paid with this kind of money. */
const isTenderRefused = ({ options }: Details, type: string): boolean =>
  options.some(({ paymentMethodType, active }) => paymentMethodType === type && flagOf(active) === false);

/** The wallet comes before plain credit. An empty and unused one is hidden. */
function pickWallet(
  { accounts }: Details,
  { creditAccountNumber, storeCreditAmount }: BroadleafCart,
): Wallet | undefined {
  const used = storeCreditAmount?.amount ?? 0;
  const account =
    accounts.find(({ accountNumber }) => accountNumber === creditAccountNumber) ??
    // The accounts may not have loaded, but the used one can still be taken back.
    (used > 0 && creditAccountNumber ? { accountNumber: creditAccountNumber, balance: used } : undefined) ??
    accounts.find(({ accountNumber, balance }) => isWalletNumber(accountNumber) && balance > 0) ??
    accounts.find(({ balance }) => balance > 0);
  return (
    account && {
      kind: isWalletNumber(account.accountNumber) ? 'wallet' : 'credit',
      balance: account.balance,
      used,
      account: account.accountNumber,
    }
  );
}

/** The payment step's data, from the stored cart and the services' details. */
export const readCheckout = createSelector(
  [
    CartSelector.getCheckoutBlCart,
    CartSelector.getCheckoutCart,
    CartSelector.getBillingDetails,
    CartSelector.getFreeDelivery,
    CartSelector.hasLargeItems,
    selectPromiseByMode,
    selectPointOption,
    LoyaltySelector.loyalty,
  ],
  (blCart, cart, json, freeDelivery, hasLargeItems, promiseFor, pointOption, member): Checkout | null => {
    const details = json as unknown as Details | null;
    if (!blCart || !cart || !details?.options) return null;
    const attributes = blCart.attributes ?? {};
    const delivery = readDelivery(blCart);
    const group = delivery ?? getMainFulfillmentGroup(blCart);
    const wayCode = readPaymentWayCode(blCart) ?? wayCodes.CREDIT_CARD;
    const total = cart.totalPrice.value;
    const orderValue = (blCart.cartPricing?.total?.amount ?? total) - cart.CODCharge;
    // Gift cards and the like leave less to pay.
    const amountToSplit = Math.min(total, orderValue);
    const cashLimit = readAmount(attributes.codThresholdAmount as Amount) ?? 0;
    const deliveryMode = readDeliveryMode(group?.fulfillmentOption?.name);
    const cashlessArticles = Number(attributes.codCategoryRestrictedItemCount ?? 0);
    const isBarredFromCash = cashlessArticles > 0;
    const isFromVendors = (blCart.fulfillmentGroups ?? []).some(({ type }) => type.includes('DROPSHIP-'));
    const isCashlessPoint =
      deliveryMode === 'point' &&
      (flagOf(pointOption?.isCodAvailable) === false || readCollectionPoint(blCart)?.isCodSupport === false);
    const isCashTaken = !isBarredFromCash && !isFromVendors && !isCashlessPoint;
    const offersWithoutCode = (blCart.adjustments ?? []).filter(({ codeUsed }) => !codeUsed);
    const { paymentCardBins = getPricedBin(blCart) } = blCart.internalAttributes ?? {};
    const wallet = pickWallet(details, blCart);
    const points = member ? readPayablePoints(cart, member) : undefined;
    // What pays something is shown even if it is refused, so that it can be taken back.
    const isShown = ({ used }: Wallet | Points, wayCode: string) =>
      used > 0 || !isTenderRefused(details, wayCode);
    const disabledCodes = ConfigHelper.getDisabledPaymentModes();
    const destinationId = readDestinationId(blCart);
    const { address } = group ?? {};
    const destination =
      address && describeDestination(readCustomerAddress(address), deliveryMode, address.name);
    return {
      cart,
      ids: { cartId: blCart.id, guid: blCart.id },
      total,
      orderValue,
      totalInDollars: cart.totalPriceInUSD.value,
      missingForFreeDelivery:
        deliveryMode === 'home' && !hasLargeItems ? (freeDelivery?.missingAmount ?? 0) : 0,
      ways: readPaymentOptions(details.options, amountToSplit, cart.instalmentInfo as InstalmentInfo)
        .filter(
          ({ code }) =>
            !(details.isTabbyRefused && code === wayCodes.TABBY_INSTALLMENT) &&
            (!disabledCodes.includes(code) ||
              (code === wayCodes.APPLEPAY && ConfigHelper.shouldOverrideApplePayDisabled())),
        )
        .map((option) =>
          option.code === wayCodes.COD
            ? {
                ...option,
                enabled: option.enabled && isCashTaken && (cashLimit === 0 || orderValue <= cashLimit),
                threshold: cashLimit,
              }
            : option,
        ),
      wayCode: total > 0 ? wayCode : wayCodes.ZERO_COST,
      cards: details.savedCards.map(readCard),
      cardId: '',
      pricedBin: getPricedBin(blCart),
      cashFee: readAmount(attributes.codCharge as Amount) ?? 0,
      isBarredFromCash,
      cashlessArticles,
      isFromVendors,
      isCollected: deliveryMode === 'store',
      addressId: group && deliveryMode === 'home' ? destinationId : '',
      isCashlessPoint,
      destination: destination && { ...destination, id: destinationId },
      slotId: readBookedSlot(blCart)?.id,
      // Digital goods need no place.
      isPlaceMissing: delivery !== undefined && (!address || isPlaceholder(address)),
      isPaymentAwaited: isPaymentAwaited(blCart),
      promise: promiseFor(deliveryMode).deliveryEstimateMessage,
      isSecondGateway: flagOf(attributes.isApplePayCkoEnabled) === true,
      wallet: wallet && isShown(wallet, wayCodes.STORE_CREDIT) ? wallet : undefined,
      points: points && isShown(points, wayCodes.LOYALTY_PAYMENT) ? points : undefined,
      takesGiftCards: !isTenderRefused(details, wayCodes.GIFT_CARD),
      // Without a card these adjustments are the shop's own offers.
      cardSaving: paymentCardBins
        ? Math.max(0, ...offersWithoutCode.map(({ amount }) => amount?.amount ?? 0))
        : 0,
      rows: buildAmountRows(cart, blCart, promiseText(promiseFor(deliveryMode))),
    };
  },
);
