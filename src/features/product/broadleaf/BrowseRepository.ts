import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient, BLCheckoutClient, serviceClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { DeliveryPromise, PromiseRequest } from '@/models/DeliveryPromise';
import { messageOf } from '@/store/request';
import { capitalizeFirstLetter } from '@/utils/capitals';
import { flagOf } from '@/utils/flagOf';
import { Logger } from '@/utils/Logger';
import {
  getPromotionalMessageFromResponse,
  type MarketingAnswer,
  type PromotionalMessage,
} from './productMessages';
import type { CatalogueProduct } from './variants/CatalogueProduct';
import type { Availability, ReferencedSku } from './variants/skus';
import type { StockRecord } from './variants/stockMap';

const PRODUCTS = 'api/catalog/products';

/** The catalogue's cache keeps one answer for each shop and language. */
const cacheHeader = (): string => `${ConfigHelper.getSiteId()}-${ConfigHelper.getLanguage()}`;

const get = <Answer>(url: string, params?: object, options?: RequestOptions): Promise<Answer> =>
  BLBrowseClient.get(url, params, {
    apiName: callNames.products.getProduct,
    headers: { ...blHeaders.priceContext(), 'cache-header': cacheHeader() },
    ...options,
  });

/** "Size", however the service writes it. */
const unifyChoiceName = (name = ''): string => capitalizeFirstLetter(name.toLowerCase());

/** Some services write flags as texts. A product without variants may only list its article. */
const normalizeProduct = ({ options, variants, ...product }: CatalogueProduct): CatalogueProduct => ({
  ...product,
  sku: product.sku || product.skuList?.[0],
  returnable: flagOf(product.returnable),
  conceptDelivery: flagOf(product.conceptDelivery),
  vendorSourced: flagOf(product.vendorSourced),
  options: options?.map(({ attributeChoice: choice, ...option }) => ({
    ...option,
    attributeChoice: choice && { ...choice, attributeName: unifyChoiceName(choice.attributeName) },
  })),
  variants: variants?.map(({ optionValues, ...variant }) => ({
    // Without a current price, the usual one is paid.
    priceInfo: variant.defaultPrice && { price: variant.defaultPrice },
    ...variant,
    optionValues:
      optionValues &&
      Object.fromEntries(
        Object.entries(optionValues).map(([name, value]) => [unifyChoiceName(name), String(value)]),
      ),
  })),
});

const fetchProducts = async (params: object): Promise<CatalogueProduct[]> => {
  const { products = [] } = await get<{ products?: CatalogueProduct[] }>(PRODUCTS, params, {
    mayBeNone: true,
  });
  return products.map(normalizeProduct);
};

const getList = <Item>(url: string, params: object): Promise<Item[]> => get(url, params, { expects: 'list' });

/** For what many products don't have. */
const getListIfAny = <Item>(url: string, params?: object): Promise<Item[]> =>
  get(url, params, { expects: 'list', mayBeNone: true });

const ratings = serviceClient('ratings');

/** What is known of a product's ratings; nothing when the request fails. */
const getRatings = async <Answer>(
  productId: string,
  what: 'ratings' | 'summary',
  params?: object,
): Promise<Partial<Answer>> => {
  const path = `api/ratings/products/${encodeURIComponent(productId)}/${what}`;
  try {
    return await ratings.get<Partial<Answer>>(path, params, { headers: blHeaders.tenant() });
  } catch (error) {
    Logger.info('Loading the reviews failed', messageOf(error));
    return {};
  }
};

interface BLRating {
  id: string;
  /** 1 to 5. */
  rating: number;
  title: string;
  reviewText: string;
  nickName: string;
  createdOn: string;
}

interface BLRatingSummary {
  averageRating: number;
  totalRatings: number;
  /** Ratings by number of stars. */
  ratingCounts: Record<string, number>;
}

/** An advantage of a product, in words, pictures or a film. */
export interface ProductFeature {
  title?: string;
  description?: string;
  imageData?: { url?: string }[];
  videoUrl?: string;
}

/** Delivery date for an area. */
export interface AreaEstimate extends DeliveryPromise {
  formattedDeliveryDate?: string;
}

async function getProductList(productIds: readonly (string | undefined)[]): Promise<CatalogueProduct[]> {
  const ids = productIds.filter(Boolean);
  return ids.length > 0 ? fetchProducts({ productIds: ids.join(',') }) : [];
}

/** The catalogue and the warehouse name this field differently. */
interface StockAnswer {
  skurefrence?: { skuCode: string };
  skuRef?: { skuCode: string };
  stock?: number;
}

/** A free gift with an article. */
interface FreeGift {
  freeProduct?: string;
  freeVariant?: string;
}

/** Products and their stock at the Broadleaf catalogue. Lists of skus are joined by commas. */
export const BrowseRepository = {
  getProductBySku: (productSkus: string) => fetchProducts({ productSkus }),
  getProductList,
  getProductFeatureBySku: (sku: string): Promise<ProductFeature[]> =>
    getListIfAny(`${PRODUCTS}/${encodeURIComponent(sku)}/features`),
  async getFreeGiftItem(sku: string): Promise<CatalogueProduct[]> {
    const gifts = await getListIfAny<FreeGift>(`api/catalog/free-gifts/${encodeURIComponent(sku)}`);
    return getProductList(gifts.flatMap(({ freeProduct, freeVariant }) => [freeProduct, freeVariant]));
  },
  /** The most important message for each sku, as `page` shows it. */
  async getProductMarketingMessages(
    productIds: readonly string[],
    skus: readonly string[],
    page: 'PDP' | 'BASKET',
  ): Promise<Partial<Record<string, PromotionalMessage>>> {
    const answer = await BLBrowseClient.post<MarketingAnswer>(
      'api/offers/marketing-messages',
      { productIds },
      undefined,
      {
        apiName: callNames.products.getProduct,
        headers: { ...blHeaders.priceContext(), 'Accept-Language': ConfigHelper.getHeaderLocale() },
      },
    );
    return getPromotionalMessageFromResponse(answer, skus, page);
  },
  /** The first page of reviews. */
  async getProductReviews(productId: string): Promise<BLRating[]> {
    const params = { offset: 0, forward: true, size: ConfigHelper.getFetchReviewsPageSize() };
    return (await getRatings<{ content: BLRating[] }>(productId, 'ratings', params)).content ?? [];
  },
  getProductReviewSummary: (productId: string) => getRatings<BLRatingSummary>(productId, 'summary'),
  /** The article with this number, for example from a label. */
  async findSkuByBarcode(skuCode: string): Promise<string | undefined> {
    const params = { skuCode, appId: ConfigHelper.getAppId(), fields: 'DEFAULT' };
    const [basicProduct] = await getListIfAny<{ skuCode: string }>(`${PRODUCTS}/basic`, params);
    return basicProduct?.skuCode;
  },
  /** The products that belong to this one. */
  getProductReference: (sku: string): Promise<ReferencedSku[]> =>
    getListIfAny(`${PRODUCTS}/${encodeURIComponent(sku)}/references`),
  async getStockQuantity(skuFieldReferences: string, warehouse?: string): Promise<StockRecord[]> {
    const params = { skuFieldType: 'SKU_CODE', skuFieldReferences, warehouse };
    const records = await getList<StockAnswer>('api/inventory/stock', params);
    return records.map(({ skurefrence, skuRef = skurefrence, stock = 0 }) => ({
      sku: skuRef?.skuCode ?? '',
      stock,
    }));
  },
  /** Size table as the editors' HTML. */
  async getSizeGuide(templateId: string, isTokenDesign: boolean): Promise<string> {
    const concept = ConfigHelper.isSizeGuidePWConcept() ? 'pellan' : ConfigHelper.getConceptName();
    const name = `${isTokenDesign ? 'b3_' : ''}sizeguide_${templateId}_${ConfigHelper.getLanguage()}`;
    const content = outsideClient(ConfigHelper.getAmplienceHost());
    const page = await content.call<string>({ url: `c/${concept}/${encodeURIComponent(name)}` });
    return page.data;
  },
  /** `seller` is the query that names a vendor with its own delivery. */
  getDeliveryEstimateForArea: (areaCode: string, seller = ''): Promise<AreaEstimate | undefined> =>
    get(`api/delivery/areas/${encodeURIComponent(areaCode)}/estimate${seller}`),
  /** Delivery date of a cart, or of a single product. */
  getDeliveryPromise: (request: PromiseRequest): Promise<DeliveryPromise> =>
    BLCheckoutClient.post('api/checkout-operations/delivery-promise', request, undefined, {
      apiName: callNames.carts.getDeliveryPromise,
      headers: { ...blHeaders.priceContext(), ...blHeaders.context() },
      expects: 'record',
    }),
  /** The brand's stores that have all `products`, which are written as "sku:quantity". */
  blProductCncStockAvailability: (products: string): Promise<object[]> =>
    BLBrowseClient.get(
      'api/stores/productStockAvailability',
      {
        products,
        conceptShortCode: ConfigHelper.getConceptName().toLowerCase(),
        lang: ConfigHelper.getLanguage(),
      },
      {
        apiName: callNames.products.getStoreStockForProduct,
        headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
        expects: 'list',
      },
    ),
  /** Saves whether a help topic was useful. */
  saveNeedHelpFAQFeedback: (data: object): Promise<object | undefined> =>
    BLBrowseClient.request({
      method: 'post',
      url: 'api/order-operations/help/feedback',
      data,
      headers: blHeaders.context(),
    }),
  getProductAvailability: (skus: string): Promise<Availability[]> =>
    getList('api/inventory/availability', { skus }),
};
