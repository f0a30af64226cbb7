/*
 * Works out the smaller facts that product records are put together from: assembly and warranty,
 * payment by instalments, and access to the live stock. Each function takes the product and the
 * few fields of a place that it needs, and returns a piece that the caller spreads into its own
 * record. They keep no state and can be called in any order.
 */
import type { CountryCode } from '../../catalogue/concepts';
import { countries, rounder } from '../../catalogue/countries';
import { measuresOf } from '../../catalogue/measures';
import type { Language, Product, Sku } from '../../catalogue/types';
import { INSTALMENTS, monthlyFrom, splitsPrice, type WayName } from '../../payment/waysToPay';

/** The app's key for the stock service. */
export const STOCK_KEY = 'stock-of-this-minute';

/**
 * Narrower than the place of the product records, which fits here by its shape.
 */
interface Place {
  country: CountryCode;
  language: Language;
}

/**
 * Arabic has its own wording for one and two years, found by index. From three years on the index
 * runs past the list and the general sentence is used, so 5 gives the one with the number 5.
 */
const warrantyText = (years: number, language: Language): string => {
  if (language === 'ar') {
    return ['', 'ضمان لمدة سنة', 'ضمان لمدة سنتين'][years] ?? `ضمان لمدة ${years} سنوات`;
  }
  return years === 1 ? '1-year warranty' : `${years}-year warranty`;
};

/** Assembly, warranty, package and measures, where they are worth mentioning. */
export function sellingFacts(product: Product, { language }: Place) {
  const { delivery, warrantyYears, shape } = product;
  // Goods with a plug are delivered assembled.
  const isInPieces = delivery.largeItem && warrantyYears === 0;
  // Decides who puts the goods together: the shop for its own, the buyer for those of such a
  // seller. At most one of the two assembly flags is true, and neither is for small goods or goods
  // with a warranty.
  const isSold = delivery.vendor?.type === 'MARKETPLACE' || delivery.vendor?.type === 'DROPSHIP';
  return {
    productUSPMessage: {
      assemblyProvided: isInPieces && !isSold,
      assemblyRequired: isInPieces && isSold,
      warranty: warrantyYears > 0 ? warrantyText(warrantyYears, language) : '',
    },
    bundleCalculation: product.package?.sumsUp ?? false,
    extraProductDetails: { dimensions: delivery.largeItem ? measuresOf(shape, language) : '' },
  };
}

/** Providers that would split an article's price, and into how many payments. */
export function instalmentsOf({ prices, instalments }: Product, sku: Sku, { country }: Place) {
  // A size with prices of its own replaces the whole price table of the product, not single
  // countries in it.
  const { now } = (sku.prices ?? prices)[country];
  const from = monthlyFrom(country);
  // The count and the amount of one payment are filled in even when the provider is not eligible,
  // so eligible has to be read first.
  const splitBy = (way: WayName) => ({
    eligible: instalments && splitsPrice(way, now, country),
    installmentsCount: INSTALMENTS,
    priceData: {
      currencyIso: countries[country].currency,
      value: rounder(country)(now / INSTALMENTS),
    },
  });
  // A price exactly at the threshold already qualifies.
  return {
    tabbyEmiData: splitBy('tabbyInstalments'),
    tamaraEMIData: splitBy('tamara'),
    emiData: { eligible: instalments && now >= from, emiThreshold: from, priceData: { value: now } },
  };
}

/** Address and key of the live stock. For one product the key is missing. */
export const liveStockOf = (
  { liveStock }: Product,
  { origin, isSecondForm }: { origin: string; isSecondForm: boolean },
) =>
  liveStock === 'off'
    ? {}
    : {
        atpEnable: true,
        atpEndPointURL: isSecondForm ? `${origin}/svc/stock/availability` : 'availability',
        distributionGroup: 'ONLINE',
        ...(liveStock === 'withToken' && { sviAccessToken: { accessToken: STOCK_KEY } }),
      };
