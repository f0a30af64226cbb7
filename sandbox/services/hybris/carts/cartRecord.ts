import type { Cart } from '../../../cart/Cart';
import type { PricedCart, PricedLine } from '../../../cart/priceCart';
import { findVoucher, MOST_VOUCHERS } from '../../../cart/vouchers';
import { find, hybrisCode, sizeText } from '../../../catalogue/catalogue';
import { type CountryCode, concepts } from '../../../catalogue/concepts';
import { countries } from '../../../catalogue/countries';
import { findArea } from '../../../catalogue/places';
import type { Language } from '../../../catalogue/types';
import { deliveryTerms } from '../../../delivery/deliveryTerms';
import { carrierOf } from '../../../delivery/parcelPlan';
import { promiseBy, promiseFor } from '../../../delivery/promise';
import { cashbackOfCart } from '../../../loyalty/cashback';
import { NEARLY_QUALIFYING, qualifyingFrom } from '../../../loyalty/tiers';
import { amountText } from '../../amountText';
import type { PictureAddress } from '../../search/hits';
import { pointOfService } from '../pointOfService';
import { categoriesOf } from '../productsRecord';

export interface Place {
  language: Language;
  address: PictureAddress;
  stockOf: (sku: string) => number;
  /** Writes what has two forms in the second one. */
  inSecondForm?: boolean;
}

export function priceIn(country: CountryCode) {
  const { currency, decimals } = countries[country];
  return (value: number) => ({
    currencyIso: currency,
    formattedValue: `${currency} ${amountText(value, decimals)}`,
    value,
  });
}

/** Code of an article in the cart and in messages about it. */
export const articleCode = (sku: string): string => hybrisCode(find(sku)!.product, sku);

function productOf({ article, price, was }: PricedLine, cart: Cart, { language, address, stockOf }: Place) {
  const { product, colour, sku } = article;
  const money = priceIn(cart.country);
  const { concept, delivery, brand } = product;
  const picture = colour.media.find(({ type }) => type === 'image')?.picture;
  const stockLevel = stockOf(sku.sku);
  return {
    code: hybrisCode(product, sku.sku),
    baseProduct: hybrisCode(product, product.id),
    baseProductPK: product.id,
    itemType: product.item,
    colorVariantCode: hybrisCode(product, colour.id),
    name: product.name[language],
    url: `/p/${colour.id}`,
    brand: { name: brand.name[language] },
    concept: { code: concept, name: concepts[concept].name[language] },
    vendor: delivery.vendor,
    categories: categoriesOf(product, language),
    images: picture ? [{ format: 'qrtProduct', url: address(picture, 240, 360) }] : [],
    price: money(price),
    basePrice: money(was),
    productVariantColor:
      product.colours.length > 1 || product.choices.includes('Color') ? colour.name[language] : '',
    productVariantSize: sizeText(article, cart.country, language),
    stock: {
      stockLevel,
      isOutOfStock: stockLevel === 0,
    },
    threshold: delivery.threshold,
    conceptDelivery: delivery.largeItem,
    isInternationalShippable: delivery.international,
    isProductNonReturnable: !delivery.returnable,
  };
}

/** Day on which the line arrives or can be collected. */
function comes({ article }: PricedLine, { mode, area }: Cart, language: Language) {
  const { message, date } =
    mode === 'home' ? promiseFor(article, language, findArea(area)) : promiseBy('pickUp', language);
  return { estimatedDelivery: message, estimatedDeliveryDate: date };
}

/** A collection point is sent once for the cart; in the second form with each line, like a store. */
const hasOwnPoint = ({ mode }: Cart, { inSecondForm }: Place): boolean => mode === 'point' && !inSecondForm;

export const collectionPointOf = (cart: Cart, place: Place) =>
  hasOwnPoint(cart, place) ? pointOfService(cart, place.language) : undefined;

export function entryRecord(priced: PricedLine, entryNumber: number, cart: Cart, place: Place) {
  const { line, offer, total, price } = priced;
  const money = priceIn(cart.country);
  const isApplied = offer?.isApplied ?? false;
  // The warehouse sends what the store has not.
  const isFirstOfArticle = cart.lines.find(({ sku }) => sku === line.sku)?.id === line.id;
  return {
    entryNumber,
    quantity: line.quantity,
    updateable: !line.parent,
    basePrice: money(price),
    totalPrice: money(total),
    ...comes(priced, cart, place.language),
    deliveryPointOfService: hasOwnPoint(cart, place) ? undefined : pointOfService(cart, place.language),
    isFulfillFromStore:
      isFirstOfArticle && carrierOf(priced.article, findArea(cart.area), cart.mode) === 'store',
    promotionApplied: isApplied,
    potentialPromotion: !isApplied && (offer?.missing ?? 0) > 0,
    productPromoMsg: offer?.offer.title[place.language] ?? '',
    product: productOf(priced, cart, place),
    ...(line.inscription && {
      fullName: line.inscription.Full_Name,
      email: line.inscription.Email,
      note: line.inscription.Note,
    }),
  };
}

/** Code for goods without an appointment, from any concept. */
const ORDINARY = 'NON_RBD';

type DeliveryMode = 'pickup' | 'collection' | 'sameday-shipping' | 'free-shipping' | 'standard-shipping';

const MODE_NAMES: Record<DeliveryMode, Record<Language, string>> = {
  pickup: { en: 'Click & Collect', ar: 'الاستلام من المتجر' },
  collection: { en: 'Collection Point', ar: 'نقطة الاستلام' },
  'sameday-shipping': { en: 'Same-Day Delivery', ar: 'التوصيل في نفس اليوم' },
  'free-shipping': { en: 'Free Delivery', ar: 'توصيل مجاني' },
  'standard-shipping': { en: 'Standard Delivery', ar: 'التوصيل العادي' },
};

function modeCode({ mode, isSameDay }: Cart, charge: number): DeliveryMode {
  if (mode !== 'home') return mode === 'store' ? 'pickup' : 'collection';
  if (isSameDay) return 'sameday-shipping';
  return charge === 0 ? 'free-shipping' : 'standard-shipping';
}

/** The cart with everything that the basket shows. */
export function cartRecord(cart: Cart, priced: PricedCart, place: Place) {
  const { lines, units, goods, offerSaving, vouchers, shipments, delivery, total, loyaltyPoints } = priced;
  const money = priceIn(cart.country);
  const courier = shipments.find(({ by }) => by === 'courier');
  const { freeFrom } = deliveryTerms[cart.country].courier;
  const mode = modeCode(cart, delivery);
  const saving = offerSaving + vouchers.reduce((sum, voucher) => sum + voucher.saving, 0);
  return {
    code: cart.code,
    guid: cart.guid,
    totalUnitCount: units,
    entries: lines.map((line, at) => entryRecord(line, at, cart, place)),
    subTotal: money(goods - offerSaving),
    productDiscounts: money(offerSaving),
    totalPrice: money(total),
    deliveryCost: shipments.some(({ by }) => by !== 'virtual') ? money(delivery) : undefined,
    deliveryMode: { code: mode, name: MODE_NAMES[mode][place.language] },
    conceptSpecificCalculatedDeliveryCost: shipments
      .filter(({ by }) => by !== 'virtual')
      .map(({ by, lines: [first], charge }) => ({
        chargedConcept: by === 'fleet' ? first.article.product.concept.toUpperCase() : ORDINARY,
        deliveryType: by === 'fleet' && cart.slot?.isExpress ? `varnel-${cart.country}-express` : undefined,
        deliveryCost: money(charge),
      })),
    freeShippingAmount: freeFrom,
    remainAmtToFreeShipNonGDMS: courier ? Math.max(0, freeFrom - courier.worth) : undefined,
    appliedVouchersInfo: vouchers.map(({ code, saving: value }) => ({
      [place.inSecondForm ? 'code' : 'voucherCode']: code,
      name: findVoucher(code)?.name[place.language] ?? '',
      appliedValue: money(value),
      freeShipping: findVoucher(code)?.frees === 'courier',
      furnitureFreeShipping: findVoucher(code)?.frees === 'fleet',
    })),
    maxAllowedVouchers: MOST_VOUCHERS,
    isVoucherCardVisible: true,
    hasPromotionApplied: saving > 0,
    appliedProductPromotions: [
      ...new Set(lines.flatMap(({ offer }) => (offer?.isApplied ? offer.offer : []))),
    ].map(({ id: code, title }) => ({ promotion: { code, title: title[place.language] } })),
    totalLoyaltyPoints: loyaltyPoints,
    thresholdValueForQualifyingTrxn: qualifyingFrom(cart.country),
    thresholdPercentageForCartUpsell: NEARLY_QUALIFYING,
    totalCashback: cashbackOfCart(priced, cart.country),
  };
}
