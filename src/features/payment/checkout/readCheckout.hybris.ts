import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Billing } from '@/features/cart/hybris/BillingRepository';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { isDropShip } from '@/features/cart/models/entrySections';
import { paymentRows } from '@/features/cart/models/paymentRows';
import { tendersOf } from '@/features/cart/models/tenders.hybris';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { wayCodes, wayOf } from '@/features/orders/waysToPay';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readCartMode } from '@/features/shipping/hybris/createInitialChoice';
import { ObjectMapper } from '@/models/ObjectMapper';
import { type PointOfService, pickUpPlaceOf } from '@/models/pickUpPlace';
import { flagOf } from '@/utils/flagOf';
import { readAmount, roundAmount } from '@/utils/money';
import { cardOf } from '../card/hybris/cardOf';
import type { OfferedWay } from '../ways/offeredWays';
import type { Checkout, Destination } from './Checkout';
import type { CardPromo } from './CheckoutServiceTypes';
import { destinationFromAddress } from './destinationFromAddress';
import { payablePoints } from './payablePoints';
import { readBanks } from './readPlans';

export interface Details extends Billing {
  availablePaymentModes?: OfferedWay[];
  creditCardPaymentInfos?: object[];
  /** The fee for cash with its currency, as a text. */
  codCost?: string;
  /** Banks for shoppers who choose a plan first, or plans for the selected card. */
  installmentData?: { emiBankDetails?: unknown; installmentDetails?: unknown };
  installmentEligibleData?: EmiTerms;
  cardPromos?: CardPromo[];
  isWalletRedeemEligible?: boolean;
  isClickCollect?: boolean;
  collectionPoint?: PointOfService;
  isCrossBorderTransaction?: boolean;
}

interface EmiTerms {
  /** The total is high enough for instalments. */
  cartEligibility?: boolean;
  emiEnabled?: boolean;
  minimumThreshold?: number;
}

/** Banks' terms for monthly instalments. Those in the cart are newer: a gift card may have changed the total. */
const emiTermsOf = ({ installmentEligibleData, cart }: Details): EmiTerms | undefined =>
  (cart.installmentEligibleData as EmiTerms | undefined) ?? installmentEligibleData;

export const takesPlans = (details: Details): boolean => emiTermsOf(details)?.emiEnabled ?? true;

/** The answer has a partner's collection point beside the cart, but a store in each article. */
function readDestination(cart: Cart, point?: PointOfService): Destination | undefined {
  const place = pickUpPlaceOf(point) ?? pickUpPlaceOf(cart.entries[0]?.deliveryPointOfService);
  if (!place) return destinationFromAddress(cart.deliveryAddress, 'home');
  const lines = [place.formattedAddress, place.workingHours].filter((line) => line !== undefined);
  return { kind: readCartMode({ cart }), name: place.name, lines };
}

const { isTabbyOffered, isTamaraOffered, isPaypalOffered, isCashBlocked } = ExperimentSelector;

/** Ways to pay that are hidden from this shopper. */
const hiddenWays = createSelector(
  [isTabbyOffered, isTamaraOffered, isPaypalOffered],
  (hasTabby, hasTamara, hasPaypal): string[] => [
    ...(hasTabby ? [] : [wayCodes.TABBY, wayCodes.TABBY_INSTALLMENT]),
    ...(hasTamara ? [] : [wayCodes.TAMARA_INSTALLMENTS]),
    ...(hasPaypal || !ConfigHelper.abTestPaypal() ? [] : [wayCodes.PAYPAL]),
    // OmanNet cards are then paid like any other card.
    ...(ConfigHelper.getCountryCode() === 'om' && ConfigHelper.isOmanNetCreditCardEnabled()
      ? [wayCodes.OMANNET]
      : []),
  ],
);

/** Id of the card that a cart's prices are for. */
export const cardIdOf = ({ paymentInfo }: { paymentInfo?: { id?: unknown } }): string =>
  String(paymentInfo?.id ?? '');

const worthOf = (cart: Cart): number =>
  tendersOf(cart)
    .filter(({ kind }) => kind !== 'voucher')
    .reduce((sum, { amount }) => roundAmount(sum + amount), cart.totalPrice.value - cart.paymentCost.value);

/** Tells whether the shopper has a wallet; undefined until it is known. */
const hasWallet = (state: RootState): boolean | undefined =>
  OvantiPaySelector.getOvantiPayBalance(state)?.isOvantiPay ??
  UserSelector.getUserProfile(state)?.overview?.isOvantiPay;

export const readCheckout = createSelector(
  [CartSelector.getBillingDetails, hiddenWays, isCashBlocked, hasWallet, LoyaltySelector.loyalty],
  (json, hidden, isBlocked, isWallet, member): Checkout | null => {
    const details = json as Details | null;
    if (!details?.cart || !details.availablePaymentModes) return null;
    const cart = ObjectMapper.deserialize(Cart, details.cart);
    const supported = ConfigHelper.getSupportedPaymentModes();
    const isSupported = (code: string) => (supported.length > 0 ? supported.includes(code) : wayOf(code));
    const ways = details.availablePaymentModes.filter(
      ({ code }) => isSupported(code) && !hidden.includes(code),
    );
    const cash = ways.find(({ code }) => code === wayCodes.COD);
    const emi = emiTermsOf(details);
    const termsOf = (code: string) =>
      code === wayCodes.EMI && emi && !emi.cartEligibility
        ? { enabled: false, lowerThreshold: emi.minimumThreshold ?? 0 }
        : {};
    const balance = cart.availableWalletFundAmount.value;
    const isCollected = flagOf(details.isClickCollect) ?? false;
    const isFromAbroad = flagOf(details.isCrossBorderTransaction) ?? false;
    return {
      cart,
      ids: { cartId: cart.code, guid: cart.guid },
      total: cart.totalPrice.value,
      orderValue: worthOf(cart),
      totalInDollars: cart.totalPriceInUSD.value,
      missingForFreeDelivery: isCollected || cart.hasLargeItems ? 0 : (cart.missingForFreeDelivery ?? 0),
      ways: ways.map((way) => ({
        ...way,
        enabled: way.enabled && !(isBlocked && way.code === wayCodes.COD),
        ...termsOf(way.code),
      })),
      wayCode: details.selectedPayMode ?? '',
      cards: (details.creditCardPaymentInfos ?? []).map(cardOf),
      cardId: cardIdOf(cart),
      pricedBin: '',
      cashFee: readAmount(details.codCost) ?? 0,
      isBarredFromCash: cash?.threshold === 0,
      isFromVendors: cart.entries.some(isDropShip),
      isCashBlocked: isBlocked,
      isCollected,
      addressId: isCollected ? '' : cart.deliveryAddress.id,
      destination: readDestination(cart, details.collectionPoint),
      isFromAbroad,
      purse:
        flagOf(details.isWalletRedeemEligible) !== false && balance > 0 && isWallet !== false
          ? { kind: isWallet ? 'wallet' : 'credit', balance, used: cart.totalWalletRedeemAmount.value }
          : undefined,
      points: member && !isFromAbroad ? payablePoints(cart, member) : undefined,
      takesGiftCards: cart.isAmountAvailableForGiftCardRedemption,
      emiBanks: readBanks(details.installmentData),
      cardSaving: cart.cardSaving,
      rows: paymentRows(cart),
    };
  },
);
