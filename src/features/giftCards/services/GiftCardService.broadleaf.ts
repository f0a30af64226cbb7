/*
 * Maps the gift card operations onto Broadleaf's catalogue and cart calls. Reading goes from a
 * catalogue product to the app's models, with one variant option supplying the designs and the
 * variants supplying the amounts. Adding, updating and deleting share a wrapper that first fetches
 * the cart's version and then sends the change with it. Starting payment puts this second cart
 * into the store as a separate cart and sends a virtual fulfilment with the buyer's details. The
 * wrapper rewords failures but keeps their details.
 */
import { ApiClientError } from '@/api/ApiClientError';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { priceJson, toCartLines } from '@/features/cart/broadleaf/cartEntries';
import { reportIfFails } from '@/features/cart/broadleaf/reportIfFails';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { isClosed } from '@/features/cart/currentCart';
import { changeCart } from '@/features/cart/services/changeCart';
import { describeError } from '@/features/cart/services/describeError';
import { CartActions } from '@/features/cart/state/CartActions';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import {
  allowedValuesOf,
  attributeOf,
  isColourOrDesign,
  variantOptionsOf,
  variantValue,
} from '@/features/product/broadleaf/variants/options';
import { isTagged, mediaTag } from '@/features/product/mediaTags';
import { buildFulfillmentRequest } from '@/features/shipping/broadleaf/buildFulfillmentRequest';
import { readModel, readModels, writeModel } from '@/models/model';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { priceText } from '@/utils/priceText';
import { Denominations } from '../models/Denominations';
import { GiftCardCart, GiftCardListResponse } from '../models/GiftCardCart';
import { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import type { NewGiftCard } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';
import type { GiftCardService as Service } from './GiftCardServiceTypes';

/**
 * Tries the code as a product's first and asks for it as a SKU only if that finds nothing, so
 * callers may pass either. If both come back empty, it throws a not-found error.
 */
async function loadProduct(productCode: string): Promise<CatalogueProduct> {
  const [product] = await BrowseRepository.getProductList([productCode]);
  const giftCard = product ?? (await BrowseRepository.getProductBySku(productCode))[0];
  if (!giftCard) {
    const statusCode = HttpStatusCode.NotFound;
    throw new ApiClientError(apiErrorMessage('pdp.product.notfound'), { statusCode });
  }
  return giftCard;
}

const findDesignOption = (product: CatalogueProduct) => variantOptionsOf(product).find(isColourOrDesign);

/**
 * Takes the asset tagged with the design, otherwise the primary asset. A product with neither
 * gives an empty string, not undefined.
 */
const pictureOf = (product: CatalogueProduct, design: string): string => {
  const { assets = [], primaryAsset } = product;
  const designOption = findDesignOption(product);
  const tag = designOption ? mediaTag(attributeOf(designOption), design) : '';
  const { contentUrl, url } = assets.find((asset) => isTagged(asset, tag)) ?? primaryAsset ?? {};
  return contentUrl ?? url ?? '';
};

/** The amounts of one design. */
function denominationsOf(product: CatalogueProduct, design?: string) {
  const designOption = findDesignOption(product);
  // Without a design option all variants count and `design` is ignored. With variants Gold/50,
  // Gold/100 and Red/50, the design Gold leaves the amounts 50 and 100.
  return (product.variants ?? [])
    .filter((variant) => !designOption || variantValue(variant, attributeOf(designOption)) === design)
    .map(({ sku, priceInfo, defaultPrice }) => {
      // The default price steps in only where the variant has no price of its own.
      const price = priceJson(priceInfo?.price ?? defaultPrice);
      return { productCode: sku, denomination: { ...price, formattedValue: priceText(price.value) } };
    });
}

/**
 * The product comes from the store, not from the caller, so the gift card must be there before a
 * card is added or changed. Each card is a line with quantity 1, because recipient and message
 * belong to the line.
 */
const buildCartItem = ({ productCode, recipientName, recipientEmail, message }: NewGiftCard) => ({
  productId: GiftCardSelector.giftCardProduct(getState())?.code ?? '',
  sku: productCode,
  quantity: 1,
  itemAttributeChoices: { Full_Name: recipientName, Email: recipientEmail, Note: message },
});

/** Gift cards are in a second cart, whose state is loaded before each change. */
const changeGiftCardCart = async (
  cartId: string,
  change: (version: number) => Promise<BroadleafCart>,
): Promise<void> => {
  try {
    // The version ties the change to the cart state just read. The read is inside the try as well,
    // so its failure is worded like that of the change.
    const { version } = await BLCartRepository.getCartById(cartId);
    await change(version);
  } catch (error) {
    // The details travel on with the new text, so callers can still tell the kinds of failure
    // apart.
    const { details } = error as Partial<ApiClientError>;
    throw new ApiClientError(describeError(error, 'common:genericError'), details);
  }
};

/** Gift cards as virtual articles of the Broadleaf services. */
export const GiftCardService: Service = {
  async loadGiftCard(productCode) {
    const product = await loadProduct(productCode);
    const designs = allowedValuesOf(findDesignOption(product));
    // The code may itself name a design: with designs A and B, code B selects B, and an unrelated
    // code selects A. Without designs this is undefined, hence the optional access outside the
    // map.
    const selectedDesign = designs.find(({ value }) => value === productCode) ?? designs[0];
    return readModel(GiftCardProductDetail, {
      code: product.id,
      name: product.name,
      description: product.description,
      summary: product.description,
      images: [{ url: pictureOf(product, selectedDesign?.value ?? '') }],
      variants: designs.map(({ value, label }) => ({
        code: value,
        color: label,
        colorImageUrl: pictureOf(product, value),
        isSelected: value === selectedDesign.value,
      })),
      egiftCardSkinCode: selectedDesign?.value,
      EGiftCardDenominations: denominationsOf(product, selectedDesign?.value),
    });
  },
  loadDenominations: async (productCode, design) =>
    readModels(Denominations, denominationsOf(await loadProduct(productCode), design)),
  async createCart() {
    const { id } = await BLCartRepository.createCart({ type: 'GIFT_CARD' });
    return readModel(GiftCardCart, { cartId: id });
  },
  async loadCardList(cartId) {
    const cart = await BLCartRepository.getCartById(cartId);
    // Some shops close a cart with its order, even if that isn't paid.
    if (isClosed(cart)) throw new ApiClientError('', { statusCode: HttpStatusCode.Gone });
    // The cart line's id becomes the entry number, and comes back as `entry` when the card is
    // updated or deleted.
    return readModel(GiftCardListResponse, {
      giftCardEntries: toCartLines(cart.cartItems).map((entry) => ({
        recipientName: entry.fullName,
        recipientEmail: entry.email,
        message: entry.note,
        basePrice: writeModel(entry.basePrice),
        skinCode: entry.product?.colorVariantCode,
        cartEntryNumber: entry.cartItemID,
      })),
      subTotal: priceJson(cart.cartPricing?.subtotal),
      totalPrice: priceJson(cart.cartPricing?.total),
      giftCardCartEntryLimit: cart.attributes?.itemLimit,
    });
  },
  addGiftCard: (cartId, data) =>
    changeGiftCardCart(cartId, (version) =>
      BLCartRepository.addItemToCart(cartId, buildCartItem(data), { version }),
    ),
  // Entry numbers may be numbers or strings, while the cart's line ids are passed as strings.
  updateGiftCard: (cartId, entry, data) =>
    changeGiftCardCart(cartId, (version) =>
      BLCartRepository.updateCartItem(cartId, String(entry), buildCartItem(data), { version }),
    ),
  deleteGiftCard: (cartId, entry) =>
    changeGiftCardCart(cartId, (version) =>
      BLCartRepository.deleteCartItem(cartId, String(entry), { version }),
    ),

  beginPayment: (cartId, collector, hasLeft) =>
    changeCart({
      fallbackText: 'checkOut:paymentNotOpened',
      // Names the gift card cart explicitly, as the change is not meant for the basket.
      cartId: () => cartId,
      async send() {
        const cart = await reportIfFails('getCart', BLCartRepository.getCartById(cartId));
        // Leaving during the read ends here, before the store or the fulfilment is touched. Later
        // steps aren't interrupted.
        if (hasLeft()) return;
        dispatch(CartActions.setSeparateCart(cart));
        // Keeps the name of the cart's first fulfilment option, or an empty one if it has none.
        const options = [{ name: cart.fulfillmentGroups?.[0]?.fulfillmentOption?.name ?? '' }];
        const request = buildFulfillmentRequest(
          { mode: 'home', collector, slots: {} },
          {
            options,
            stores: [],
            // Virtual cards involve no store or pick-up station, so the list is empty and the
            // lookup finds nothing.
            stationOf: () => undefined,
            hasLargeItems: false,
            isVirtualCart: true,
            email: collector.email,
            areaCode: ConfigHelper.getDefaultDeliveryEstimateAreaCode(),
          },
        );
        await sendAndStoreFulfillment(request, cart);
      },
    }),
};
