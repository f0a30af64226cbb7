/*
 * Builds the JSON record of a cart from the cart itself and its priced form. Prices and totals
 * come ready from `PricedCart`, `moneyIn` puts them into the form for the cart's country, and
 * names are picked in the language of the `Place`. `cartRecord` makes an item of each line without
 * a parent and nests the lines that belong to it inside, so both kinds go through `itemRecord`.
 * Savings by offers stand on the items and those by vouchers on the cart, while the pricing holds
 * the sum of both.
 */
import type { Cart } from '../../../cart/Cart';
import { MOST_GIFT_CARDS } from '../../../cart/changes';
import type { PricedCart, PricedLine } from '../../../cart/priceCart';
import { findVoucher } from '../../../cart/vouchers';
import { findCategory, sizeText } from '../../../catalogue/catalogue';
import { findArea } from '../../../catalogue/places';
import type { Language } from '../../../catalogue/types';
import { carrierOf } from '../../../delivery/parcelPlan';
import { releasedOn } from '../../../delivery/promise';
import { cashbackOfCart, hasCashback } from '../../../loyalty/cashback';
import { NEARLY_QUALIFYING, qualifyingFrom } from '../../../loyalty/tiers';
import { taxIn } from '../../../orders/storePurchases';
import type { PictureAddress } from '../../search/hits';
import { coverKey } from '../productsFacts';
import { fulfillmentGroups, placeRef } from './fulfillmentGroups';
import { moneyIn } from './moneyIn';

/**
 * What the record needs besides the cart: the language, a way to turn a picture into an address,
 * and a source for stock. Handing them in keeps this code independent of the request.
 */
export interface Place {
  language: Language;
  address: PictureAddress;
  stockOf: (sku: string) => number;
}

/** Colours, and the designs of gift cards. */
const isLook = (choice: string): boolean => choice === 'Color' || choice === 'Theme';

/**
 * Virtual comes before large: an article with both marks counts as `VIRTUAL`.
 */
const inventoryOf = ({ article: { product } }: PricedLine): string => {
  if (product.delivery.virtual) return 'VIRTUAL';
  return product.delivery.largeItem ? 'CONCEPT_DELIVERY' : 'PHYSICAL';
};

/** Cashback, as an adjustment of 0: it is paid later, not taken off the price. */
const futureCredit = ({ line, article }: PricedLine, cart: Cart, { language }: Place) =>
  hasCashback(line.sku)
    ? [
        {
          amount: moneyIn(cart.country)(0),
          itemAdjustmentQuantity: line.quantity,
          offerRef: {
            id: 'CASHBACK',
            name: article.product.offers.find(({ kind }) => kind === 'cashback')?.title[language] ?? '',
            attributes: { item_future_credit: true },
          },
        },
      ]
    : [];

/** An offer takes the same off each piece here; a remainder below the smallest coin stays with one of them. */
function adjustmentsOf(priced: PricedLine, cart: Cart, place: Place) {
  // The offer's saving is for the whole line, so it is divided by the quantity: 30 off 3 pieces
  // becomes an amount of 10 with an `itemAdjustmentQuantity` of 3.
  const { offer, line } = priced;
  const { language } = place;
  const credit = futureCredit(priced, cart, place);
  // An offer that isn't applied takes nothing off, so only the cashback entry, if any, remains.
  // `potentialPromotion` in the item may still announce the offer while something is missing for
  // it.
  if (!offer?.isApplied) return credit;
  return [
    ...credit,
    {
      amount: moneyIn(cart.country)(offer.saving / line.quantity),
      itemAdjustmentQuantity: line.quantity,
      offerRef: { id: offer.offer.id, name: offer.offer.title[language], attributes: {} },
    },
  ];
}

function itemRecord(priced: PricedLine, cart: Cart, place: Place) {
  const { line, article, price, was, total, offer } = priced;
  const { product, colour, sku } = article;
  const { language, address, stockOf } = place;
  const money = moneyIn(cart.country);
  const { delivery } = product;
  // The first medium that is an image, whatever stands before it. Without one, `imageAsset` is
  // undefined and drops out of the JSON.
  const picture = colour.media.find(({ type }) => type === 'image')?.picture;
  // With one argument the label is the value too, as for sizes and inscriptions. Colours pass
  // their id, so the value stays the same in both languages while the label changes.
  const choice = (label: string, value = label) => ({ label, value });
  // A gift card's design goes under `Color` like a colour. The size goes under the product's first
  // choice that isn't a look, or under `Size` if there is none, and virtual articles have no size.
  // Inscriptions are spread last, so they would replace a choice of the same name.
  // `totalBasePrice` is a bare number for the whole line, unlike `unitPrice` and `total`, which go
  // through `money`: a `was` of 50 with 2 pieces gives 100.
  return {
    id: line.id,
    sku: sku.sku,
    productId: product.id,
    variantId: product.type === 'VARIANT_BASED' ? `V${sku.sku}` : undefined,
    vendorRef: delivery.vendor?.code,
    name: product.name[language],
    brandId: product.brand.code,
    productTags: product.badges.filter(({ visible }) => visible).map(({ title }) => title[language]),
    quantity: line.quantity,
    unitPrice: money(price),
    total: money(total),
    attributeChoices: {
      ...(product.choices.some(isLook) && { Color: choice(colour.name[language], colour.id) }),
      ...(sku.size &&
        !delivery.virtual && {
          [product.choices.find((one) => !isLook(one)) ?? 'Size']: choice(
            sizeText(article, cart.country, language),
          ),
        }),
      ...Object.fromEntries(
        Object.entries(line.inscription ?? {}).map(([key, text]) => [key, choice(text ?? '')]),
      ),
    },
    imageAsset: picture && { contentUrl: address(picture) },
    itemAdjustments: adjustmentsOf(priced, cart, place),
    globalConfigErrors: line.complaint ? [{ errorCode: line.complaint }] : [],
    attributes: {
      maximumThreshold: delivery.threshold,
      // Most shops only say which way an article can't reach the shopper.
      ...(!delivery.clickAndCollect && { eligibleForPickup: false }),
      ...(delivery.pickUpOnly && { eligibleForStandard: false }),
      totalBasePrice: was * line.quantity,
      codCategoryRestrictedItem: !delivery.cashOnDelivery,
      isCrestleProduct: product.item === 'membership',
      isProductNonReturnable: !delivery.returnable,
      brandName: product.brand.name[language],
      categoryNames: product.categories
        .slice(0, 3)
        .flatMap((code) => findCategory(code)?.name[language] ?? []),
      ...(delivery.preOrderDays > 0 && {
        isPreOrder: 'true',
        preOrderAvailableDate: releasedOn(product),
      }),
    },
    internalAttributes: {
      concept: product.concept,
      conceptRmsCode: product.concept.toUpperCase(),
      productType: product.type,
      inventoryType: inventoryOf(priced),
      inventoryCheckStrategy: delivery.virtual ? 'NEVER' : 'CHECK_QUANTITY',
      stock: stockOf(sku.sku),
      conceptDelivery: delivery.largeItem,
      ITEM_TYPE: 'MERCHANDISE',
      IS_FREE_GIFT_ITEM: line.isGift,
      isFFSEnabled: carrierOf(article, findArea(cart.area), cart.mode) === 'store',
      vendorType: delivery.vendor?.type,
    },
    potentialPromotion: offer && offer.missing > 0 ? offer.offer.title[language] : undefined,
  };
}

/**
 * Codes from a kiosk are left out of `offerCodes`; the first of them is named as `kioskVoucher` in
 * the internal attributes instead. An unknown code counts as an ordinary one.
 */
const isFromKiosk = (code: string): boolean => findVoucher(code)?.isFromKiosk === true;

/** A cart in the cart service's form. Warranties are inside the item that they belong to. */
export function cartRecord(cart: Cart, priced: PricedCart, place: Place) {
  const { lines, goods, offerSaving, vouchers, delivery, total, loyaltyPoints } = priced;
  const money = moneyIn(cart.country);
  // Offers of 15 with vouchers of 10 and 5 give an `adjustmentsTotal` of 30.
  const saving = offerSaving + vouchers.reduce((sum, voucher) => sum + voucher.saving, 0);
  // A parent must itself be a line without a parent. A part of a part, or one whose parent has
  // left the cart, would be missing from the record, as the top level leaves out every line that
  // names a parent.
  const partsOf = ({ line: { id }, article }: PricedLine) =>
    lines
      .filter(({ line }) => line.parent === id)
      .map((part) => ({
        ...itemRecord(part, cart, place),
        dependentItemDetails: { itemChoiceKey: coverKey(article.product, part.article.product.id) },
      }));
  // A voucher that saves nothing stays in `offerCodes` but gets no entry in `adjustments`. The
  // same `placeRef` goes under `location_id` for collection from a store and under `addressRefId`
  // otherwise. The two thresholds are sent as text. `VIRTUAL_PRODUCTS_CART` is also true for a
  // cart without shipments, because `every` holds for an empty list.
  return {
    id: cart.guid,
    version: cart.version,
    status: cart.order ? 'ORDERED' : 'IN_PROCESS',
    cartItems: lines
      .filter(({ line }) => !line.parent)
      .map((line) => ({ ...itemRecord(line, cart, place), dependentCartItems: partsOf(line) })),
    fulfillmentGroups: fulfillmentGroups(cart, priced, place.language),
    cartPricing: {
      subtotal: money(goods),
      adjustmentsTotal: money(saving),
      fulfillmentTotal: money(delivery),
      totalTax: money(taxIn(total, cart.country)),
      total: money(total),
      currency: money(total).currency,
    },
    actualCartTotal: money(total),
    offerCodes: cart.vouchers.filter((code) => !isFromKiosk(code)),
    adjustments: vouchers
      .filter((voucher) => voucher.saving > 0)
      .map(({ code, saving: amount }) => ({
        amount: money(amount),
        codeUsed: code,
        offerRef: { id: code, name: findVoucher(code)?.name[place.language] ?? '', attributes: {} },
      })),
    cartAlerts:
      cart.removedProducts.length > 0
        ? [{ type: 'PRODUCT_NOT_FOUND', additionalAttributes: { productNames: cart.removedProducts } }]
        : [],
    giftCardList: [],
    loyaltyPoints,
    attributes: {
      [cart.mode === 'store' ? 'location_id' : 'addressRefId']: placeRef(cart),
      ...(cart.isForGiftCards && { itemLimit: MOST_GIFT_CARDS }),
      thresholdValueForQualifyingTrxn: String(qualifyingFrom(cart.country)),
      thresholdPercentageForCartUpsell: String(NEARLY_QUALIFYING),
      total_future_credit_amount: money(cashbackOfCart(priced, cart.country)),
    },
    internalAttributes: {
      kioskVoucher: cart.vouchers.find(isFromKiosk),
      VIRTUAL_PRODUCTS_CART: priced.shipments.every(({ by }) => by === 'virtual'),
    },
  };
}
