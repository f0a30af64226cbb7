/*
 * Reports a placed order to the advertising service if the feature is on and the cart holds a
 * product noted in `sponsoredItems`. The notes are cleared before the event is built and sent, so
 * they serve for one order only.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { FCCAnalyticsService } from '@/features/analytics/services/FCCAnalyticsService';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { generateUUID } from '@/utils/generateUUID';

type PlacedCart = BroadleafCart & { cartPricing?: { currency?: string } };

/** The cash fee is listed among the goods. */
const CASH_FEE = 'COD_CHARGE';

/**
 * One advertised product is enough to send all goods of the order, not just that one. The total
 * comes from the cart's own pricing and is not added up from the items. Missing totals are sent as
 * 0, and a missing currency is replaced by that of the current shop.
 */
const buildPurchaseEvent = ({ cartItems = [], cartPricing, customerRef, orderNumber = '' }: PlacedCart) => ({
  reqId: generateUUID(),
  version: 'v1.0',
  clientId: ConfigHelper.getSiteId(),
  source: 'APP',
  isTest: ConfigHelper.getXEnv() !== 'prod',
  eventTime: Date.now(),
  locCountry: ConfigHelper.getCountryCode(),
  userId: customerRef?.customerId,
  eventAction: 'click',
  productAction: 'purchase',
  totRevenue: cartPricing?.total?.amount ?? 0,
  totCurrency: cartPricing?.currency ?? ConfigHelper.getLocalisedCurrencyCode(),
  totTax: cartPricing?.totalTax?.amount ?? 0,
  purchaseId: orderNumber,
  items: cartItems
    .filter(({ name }) => name !== CASH_FEE)
    .map(({ sku, brandId, attributes, total, quantity }) => ({
      productId: sku,
      productBrand: brandId,
      productCategory: attributes?.categoryNames,
      revenue: total?.amount,
      quantity,
    })),
});

/** Tells the retail-media network of an order to which one of its advertisements has led. */
export async function reportSponsoredPurchase(placed: object): Promise<void> {
  const placedCart = placed as PlacedCart;
  if (!ConfigHelper.isFCCFeatureEnabled() || !(await sponsoredItems.isAmong(placedCart.cartItems ?? [])))
    return;
  // Clearing comes before sending, so a later call for the same order finds no match, even if the
  // sending has failed.
  await sponsoredItems.forget();
  await FCCAnalyticsService.trackPurchaseEvent(buildPurchaseEvent(placedCart));
}
