import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import type { ItemAdjustment } from '@/features/cart/models/CartLine';
import { isWalletAccount } from '@/features/cart/models/tenders.broadleaf';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { placeRefOf } from '@/features/shipping/broadleaf/choiceOfCart';
import { modeOf } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { selectPromiseByMode } from '@/features/shipping/broadleaf/selectPromiseByMode';
import { promiseText } from '@/features/shipping/promiseText';
import { summaryRows } from '@/features/shipping/step/summaryRows';
import { flagOf } from '@/utils/flagOf';
import { pricedBinOf } from '../card/broadleaf/pricedBin';
import { type CardRecord, cardOf } from '../card/cardGateway';
import { type InstalmentInfo, offeredWays, type PaymentMethod } from '../ways/offeredWays';
import type { Checkout, Purse } from './Checkout';
import { destinationOf } from './destinationOf';
import { pointsIn } from './pointsIn';

export interface Account {
  accountNumber: string;
  balance: number;
}

/** Data from the services beside the cart. */
export interface Details {
  options: PaymentMethod[];
  savedCards: CardRecord[];
  accounts: Account[];
  isTabbyRefused: boolean;
}

/** Tells whether the service says that the cart can't be paid with this kind of money. */
const refuses = ({ options }: Details, type: string): boolean =>
  options.some(({ paymentMethodType, active }) => paymentMethodType === type && !active);

/** The wallet comes before plain credit. An empty and unused one is hidden. */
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

/** Amount of an offer; 0 with a code. */
const savingOf = ({ codeUsed, amount }: ItemAdjustment): number => (codeUsed ? 0 : (amount?.amount ?? 0));

/** The payment step's data, from the stored cart and the services' details. */
export const readCheckout = createSelector(
  [
    CartSelector.getCheckoutBlCart,
    CartSelector.getCheckoutCart,
    CartSelector.getBillingDetails,
    CartSelector.getFreeDelivery,
    CartSelector.hasLargeItems,
    selectPromiseByMode,
    CartSelector.getCollectionPoint,
    LoyaltySelector.loyalty,
  ],
  (held, cart, json, freeDelivery, hasLargeItems, promiseFor, station, member): Checkout | null => {
    const details = json as unknown as Details | null;
    if (!held || !cart || !details?.options) return null;
    const attributes = held.attributes ?? {};
    const group = getNonVirtualFulfillmentGroup(held) ?? held.fulfillmentGroups?.[0];
    const wayCode = String(group?.attributes?.paymentMode ?? wayCodes.CREDIT_CARD);
    const total = cart.totalPrice.value;
    const worth = (held.cartPricing?.total?.amount ?? total) - cart.CODCharge;
    const cashLimit = Number(attributes.codThresholdAmount ?? 0);
    const delivery = modeOf(group?.fulfillmentOption?.name);
    const isBarredFromCash = Number(attributes.codCategoryRestrictedItemCount ?? 0) > 0;
    const isFromVendors = (held.fulfillmentGroups ?? []).some(({ type }) => type.includes('DROPSHIP-'));
    const isCashlessPoint = delivery === 'point' && flagOf(station?.isCodAvailable) === false;
    const isCashTaken = !isBarredFromCash && !isFromVendors && !isCashlessPoint;
    const hasCardOffer = String(held.internalAttributes?.paymentCardBins ?? '') !== '';
    const purse = purseOf(details, held);
    const points = member ? pointsIn(cart, member) : undefined;
    const disabled = ConfigHelper.getDisabledPaymentModes();
    return {
      cart,
      ids: { cartId: held.id, guid: held.id },
      total,
      worth,
      dollars: cart.totalPriceInUSD.value,
      missingForFree: delivery === 'home' && !hasLargeItems ? (freeDelivery?.missing ?? 0) : 0,
      ways: offeredWays(details.options, worth, attributes.bnplInstallmentsInfo as InstalmentInfo)
        .filter(
          ({ code }) =>
            !(details.isTabbyRefused && code === wayCodes.TABBY_INSTALLMENT) &&
            (!disabled.includes(code) ||
              (code === wayCodes.APPLEPAY && ConfigHelper.shouldOverrideApplePayDisabled())),
        )
        .map((option) =>
          option.code === wayCodes.COD
            ? {
                ...option,
                enabled: option.enabled && isCashTaken && (cashLimit === 0 || worth <= cashLimit),
                threshold: cashLimit,
              }
            : option,
        ),
      wayCode: total > 0 ? wayCode : wayCodes.ZERO_COST,
      cards: details.savedCards.map(cardOf),
      cardId: '',
      pricedBin: pricedBinOf(held),
      cashFee: Number(attributes.codCharge ?? 0),
      isBarredFromCash,
      isFromVendors,
      isCollected: delivery === 'store',
      addressId: group && delivery === 'home' ? placeRefOf(held) : '',
      isCashlessPoint,
      destination:
        group?.address &&
        destinationOf(
          readCustomerAddress(group.address),
          delivery,
          String(group.address.name || group.address.fullName || ''),
        ),
      isPlaceMissing: isPlaceholder(group?.address),
      promise: promiseFor(delivery).deliveryEstimateMessage,
      isSecondGateway: flagOf(attributes.isApplePayCkoEnabled) === true,
      // Shown while it pays something, so that it can be taken back.
      purse: purse && (purse.used > 0 || !refuses(details, wayCodes.STORE_CREDIT)) ? purse : undefined,
      points: points && (points.used > 0 || !refuses(details, wayCodes.LOYALTY_PAYMENT)) ? points : undefined,
      takesGiftCards: !refuses(details, wayCodes.GIFT_CARD),
      // Without a card these adjustments are the shop's own offers.
      cardSaving: hasCardOffer ? Math.max(0, ...(held.adjustments ?? []).map(savingOf)) : 0,
      rows: summaryRows(cart, held, promiseText(promiseFor(delivery))),
    };
  },
);
