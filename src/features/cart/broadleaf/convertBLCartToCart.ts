import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import { Cart, CartPricing } from '../models/Cart.broadleaf';
import type { BroadleafCart, Money } from './BroadleafCart';
import { priceJson, toCartLines } from './cartEntries';
import { buildItemOfferRow, buildOrderOfferRow, buildSubtotalCodeRow, listCodeSavings } from './cartSavings';
import { isCashFee } from './itemDelivery';

const priceOf = (money: Money | undefined): Price => ObjectMapper.deserialize(Price, priceJson(money));

/** The amount to pay, which can be 0. */
function getOrderTotal({ actualCartTotal, cartPricing }: BroadleafCart): Price {
  const amount = actualCartTotal?.amount ?? cartPricing?.total?.amount ?? 0;
  return priceOf({ amount, currency: cartPricing?.total?.currency ?? '' });
}

/** Number of pieces, without the item for the cash fee. */
export const countPieces = ({ cartItems = [] }: BroadleafCart): number =>
  cartItems.filter((item) => !isCashFee(item)).reduce((count, { quantity }) => count + Number(quantity), 0);

/** Attributes write figures as text. */
const toNumber = (text: unknown): number | undefined => Number(text) || undefined;

/** A cart of the cart service in the app's own form. */
export function convertBLCartToCart(blCart: BroadleafCart): Cart {
  const { cartPricing = {}, attributes = {} } = blCart;
  const cart = new Cart();
  cart.cartId = blCart.id;
  cart.cartAlerts = blCart.cartAlerts ?? [];
  cart.fulfillmentGroups = blCart.fulfillmentGroups ?? [];
  cart.entries = toCartLines(blCart.cartItems);
  cart.totalUnitCount = countPieces(blCart);
  cart.totalPrice = getOrderTotal(blCart);
  cart.totalPriceInUSD = priceOf(blCart.totalPriceInUSD);
  cart.subTotal = priceOf(cartPricing.subtotal);
  cart.cartPricing = ObjectMapper.deserialize(CartPricing, {
    ...Object.fromEntries(Object.entries(cartPricing).map(([name, money]) => [name, priceJson(money)])),
    currency: cartPricing.total?.currency,
  });
  cart.CODCharge = Number(cartPricing.feesTotal?.amount ?? 0);
  cart.smartPayCharge = priceOf(cartPricing.smartPayCharge);
  cart.offerSavingSummary = buildItemOfferRow(blCart);
  cart.voucherSavingSummary = buildSubtotalCodeRow(blCart);
  cart.binPromoSummary = buildOrderOfferRow(blCart);
  cart.appliedVoucherCodes = listCodeSavings(blCart);
  cart.giftCardList = blCart.giftCardList ?? [];
  cart.dcnVoucherList = blCart.dcnVoucherList ?? [];
  cart.creditAccountNumber = blCart.creditAccountNumber ?? null;
  cart.storeCreditAmount = priceOf(blCart.storeCreditAmount);
  cart.loyaltyRedeemedPointsAmount = priceOf(blCart.loyaltyRedeemedPointsAmount);
  cart.totalLoyaltyPoints = blCart.loyaltyPoints ?? 0;
  cart.totalCashback = (attributes.total_future_credit_amount as Money | undefined)?.amount ?? 0;
  cart.thresholdValueForQualifyingTrxn = toNumber(attributes.thresholdValueForQualifyingTrxn);
  cart.thresholdPercentageForCartUpsell = toNumber(attributes.thresholdPercentageForCartUpsell);
  cart.instalmentInfo = attributes.bnplInstallmentsInfo as typeof cart.instalmentInfo;
  return cart;
}
