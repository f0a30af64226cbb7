import type { CountryCode } from '../../catalogue/concepts';
import { countries, rounder } from '../../catalogue/countries';
import type { Language, Product, Sku } from '../../catalogue/types';
import { monthlyFrom } from '../../payment/plans';
import { INSTALMENTS, splitsPrice, type WayName } from '../../payment/waysToPay';

interface Place {
  country: CountryCode;
  language: Language;
}

const warrantyText = (years: number, language: Language): string => {
  if (language === 'ar') {
    return ['', 'ضمان لمدة سنة', 'ضمان لمدة سنتين'][years] ?? `ضمان لمدة ${years} سنوات`;
  }
  return years === 1 ? '1-year warranty' : `${years}-year warranty`;
};

/** Assembly, warranty, package and measures: what is worth a word of its own. */
export function sellingFacts(product: Product, { language }: Place) {
  const { delivery, warrantyYears, shape } = product;
  // What has a plug comes in one piece.
  const isInPieces = delivery.largeItem && warrantyYears === 0;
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

/** Width, depth and height of large things, in centimetres. */
const MEASURES: Partial<Record<Product['shape'], [number, number, number]>> = {
  sofa: [218, 92, 84],
  cornersofa: [284, 178, 84],
  armchair: [78, 82, 96],
  ottoman: [62, 62, 42],
  bed: [166, 214, 112],
  wardrobe: [180, 60, 216],
  bookcase: [90, 34, 188],
  drawers: [96, 46, 92],
  nightstand: [48, 40, 54],
  desk: [120, 60, 76],
  diningtable: [180, 90, 76],
  coffeetable: [110, 60, 40],
  sidetable: [46, 46, 52],
  tvunit: [180, 42, 50],
  chair: [48, 54, 86],
  stool: [38, 38, 66],
  fridge: [84, 72, 180],
  washer: [60, 58, 85],
  aircon: [94, 24, 32],
  tv: [123, 28, 78],
};

function measuresOf(shape: Product['shape'], language: Language): string {
  const [width, depth, height] = MEASURES[shape] ?? [];
  if (!width) return '';
  return language === 'ar'
    ? `العرض ${width} × العمق ${depth} × الارتفاع ${height} سم`
    : `W ${width} × D ${depth} × H ${height} cm`;
}

/** Who would split the price of an article, into how many payments. */
export function instalmentsOf({ prices, instalments }: Product, sku: Sku, { country }: Place) {
  const { now } = (sku.prices ?? prices)[country];
  const from = monthlyFrom(country);
  const splitBy = (way: WayName) => ({
    eligible: instalments && splitsPrice(way, now, country),
    installmentsCount: INSTALMENTS,
    priceData: {
      currencyIso: countries[country].currency,
      value: rounder(country)(now / INSTALMENTS),
    },
  });
  return {
    tabbyEmiData: splitBy('tabbyInstalments'),
    tamaraEMIData: splitBy('tamara'),
    emiData: { eligible: instalments && now >= from, emiThreshold: from, priceData: { value: now } },
  };
}
