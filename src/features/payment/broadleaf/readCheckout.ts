import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { BLCartUtils } from '@/features/cart/broadleaf/BLCartUtils';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { isWalletAccount } from '@/features/cart/models/tenders.broadleaf';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import {
  getPaymentModes,
  type InstalmentInfo,
  type PaymentMethod,
} from '@/features/orders/payment/offeredModes';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { modeOf } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { knownPromises } from '@/features/shipping/broadleaf/knownPromises';
import { withDeliveryDay } from '@/features/shipping/broadleaf/summaryRows';
import { promiseText } from '@/features/shipping/promiseText';
import type { Checkout, Points, Purse } from '../Checkout';
import { destinationOf } from '../destinationOf';
import { paymentRows } from '../paymentRows';
import { cardOf } from './cardGateway';

export interface Account {
  accountNumber: string;
  balance: number;
}

/** What the services tell beside the cart. */
export interface Details {
  options: PaymentMethod[];
  savedCards: Partial<Record<string, string>>[];
  accounts: Account[];
  isTabbyRefused: boolean;
}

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

/** The payment step of the held cart, once the services have told what belongs to it. */
export const readCheckout = createSelector(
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
      promise: promiseFor(delivery).deliveryEstimateMessage,
      isSecondGateway: attributes.isApplePayCkoEnabled === true,
      purse: purseOf(details, held),
      points: pointsOf(held),
      cardSaving: Math.max(
        0,
        ...(held.adjustments ?? [])
          .filter(({ codeUsed }) => !codeUsed)
          .map(({ amount }) => amount?.amount ?? 0),
      ),
      rows: withDeliveryDay(paymentRows(cart), cart, held, promiseText(promiseFor(delivery))),
    };
  },
);
