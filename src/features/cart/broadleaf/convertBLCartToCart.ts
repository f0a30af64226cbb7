import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import { Cart, CartPricing } from '../models/Cart.broadleaf';
import type { BroadleafCart, Money } from './BroadleafCart';
import { getEntries, priceJson } from './cartEntries';
import {
  getBinPromoSummary,
  getCartOfferSummary,
  getCartOffersCodes,
  getVoucherCodeSummary,
} from './cartSavings';
import { isCashFee } from './waysOfGoods';

const priceOf = (money: Money | undefined): Price => ObjectMapper.deserialize(Price, priceJson(money));

/** The amount to pay, which can be 0. */
function getOrderTotal(cart: BroadleafCart | null | undefined): Price {
  const { actualCartTotal, cartPricing } = cart ?? {};
  const amount = actualCartTotal?.amount ?? cartPricing?.total?.amount ?? 0;
  return priceOf({ amount, currency: cartPricing?.total?.currency ?? '' });
}

/** Number of pieces, without the item for the cash fee. */
export const getTotalCount = ({ cartItems = [] }: BroadleafCart): number =>
  cartItems.filter((item) => !isCashFee(item)).reduce((count, { quantity }) => count + quantity, 0);

/** Attributes write figures as text. */
const figure = (text: unknown): number | undefined => Number(text) || undefined;

/** A cart of the cart service in the app's own form. */
export function convertBLCartToCart(from: BroadleafCart): Cart {
  const { cartPricing = {}, attributes = {} } = from;
  const cart = new Cart();
  cart.cartId = from.id;
  cart.cartAlerts = from.cartAlerts ?? [];
  cart.fulfillmentGroups = from.fulfillmentGroups ?? [];
  cart.entries = getEntries(from);
  cart.totalUnitCount = getTotalCount(from);
  cart.totalPrice = getOrderTotal(from);
  cart.totalPriceInUSD = priceOf(from.totalPriceInUSD);
  cart.subTotal = priceOf(cartPricing.subtotal);
  cart.cartPricing = ObjectMapper.deserialize(CartPricing, {
    ...Object.fromEntries(Object.entries(cartPricing).map(([name, money]) => [name, priceJson(money)])),
    currency: cartPricing.total?.currency,
  });
  cart.CODCharge = cartPricing.feesTotal?.amount ?? 0;
  cart.smartPayCharge = priceOf(cartPricing.smartPayCharge);
  cart.offerSavingSummary = getCartOfferSummary(from);
  cart.voucherSavingSummary = getVoucherCodeSummary(from);
  cart.binPromoSummary = getBinPromoSummary(from);
  cart.appliedVoucherCodes = getCartOffersCodes(from);
  cart.giftCardList = from.giftCardList ?? [];
  cart.dcnVoucherList = from.dcnVoucherList ?? [];
  cart.creditAccountNumber = from.creditAccountNumber ?? null;
  cart.storeCreditAmount = priceOf(from.storeCreditAmount);
  cart.loyaltyRedeemedPointsAmount = priceOf(from.loyaltyRedeemedPointsAmount);
  cart.totalLoyaltyPoints = from.loyaltyPoints ?? 0;
  cart.totalCashback = (attributes.total_future_credit_amount as Money | undefined)?.amount ?? 0;
  cart.thresholdValueForQualifyingTrxn = figure(attributes.thresholdValueForQualifyingTrxn);
  cart.thresholdPercentageForCartUpsell = figure(attributes.thresholdPercentageForCartUpsell);
  cart.instalmentInfo = attributes.bnplInstallmentsInfo as typeof cart.instalmentInfo;
  return cart;
}
