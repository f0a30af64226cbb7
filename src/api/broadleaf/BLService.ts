import { ConfigHelper } from '@/config/ConfigHelper';
import { StorageService } from '@/storage/StorageService';
import { Logger } from '@/utils/Logger';
import { CommonService } from '../CommonService';
import {
  emirateOf,
  findArea,
  findRegion,
  getEmirateAreaData,
  isInShoppersScript,
  type LocationDetails,
  type RegionOption,
  readPlace,
} from '../placeNames';
import { callRepository } from './BLRepositories';
import { orderBodies } from './orderBodies';
import { passedOn } from './passedOn';
import { TokenAccessorService } from './TokenAccessorService';

type Fields = Record<string, unknown>;

interface Review {
  productId?: string;
}

interface Product {
  id: string;
}

const placeOrder = (...values: unknown[]) => callRepository('checkout', 'placeOrderOnSavedCard', values);

/** Places are a help, not a need: whatever goes wrong, the shopper types the address. */
async function orNothing<Answer>(find: () => Promise<Answer | undefined>): Promise<Answer | undefined> {
  try {
    return await find();
  } catch (error) {
    Logger.info('A place was not found', error);
    return undefined;
  }
}

/** A guest finds the cart of the last run again. */
async function restoreGuestCart(): Promise<void> {
  try {
    TokenAccessorService.guestCartToken ??= (await StorageService.getBLCartGuestUserToken()) ?? undefined;
  } catch (error) {
    Logger.warn('The guest cart token could not be read', error);
  }
}

const operations = {
  ...passedOn,

  placeOrderForNonCrdc: (order: Fields, payment?: unknown) =>
    placeOrder(orderBodies.withoutCard(order), payment),
  placeOrderOnSavedCards: (card: Fields) => placeOrder(orderBodies.savedCard(card)),
  placeOrderWithNewAddCard: (tokenisation: Fields) => placeOrder(orderBodies.newCard(tokenisation)),

  /** The first product of the answer. */
  async getProductBySku(code: string): Promise<unknown> {
    const products = await callRepository('browse', 'getProductBySku', [code]);
    return Array.isArray(products) ? products[0] : products;
  },

  /** The shopper's reviews with their products. */
  async getCustomerReviews(customerId: string): Promise<Review[]> {
    const reviews = (await callRepository('customer', 'getCustomerReviews', [customerId])) as
      | Review[]
      | undefined;
    const productIds = [...new Set(reviews?.map(({ productId }) => productId).filter(Boolean))];
    if (!reviews || productIds.length === 0) return [];
    return operations.setProductDataInReviews(
      (await operations.getProductList({ productIds })) as Product[],
      reviews,
    );
  },
  setProductDataInReviews: (products: Product[], reviews: Review[]): Review[] =>
    reviews.map((review) =>
      Object.assign(review, { productData: products.find(({ id }) => id === review.productId) }),
    ),

  /** Finds an address text on the map. */
  getGoogleLocationCoordinates: (addressText?: string, callback?: (details: LocationDetails) => void) =>
    orNothing(async () => {
      if (!addressText) return undefined;
      const { data } = await CommonService.getGeocodeGoogleMapsResults(addressText);
      if (data.results.length === 0) return undefined;
      const place = readPlace(data.results[0]);
      callback?.(place.locationDetails);
      return place;
    }),

  /** Finds emirate and area of a point, in the shopper's script where the service has both. */
  getGoogleMapsLocation: (latitude: number, longitude: number) =>
    orNothing(async () => {
      const { data } = await CommonService.getGeocodeGoogleMapsResults(`${latitude},${longitude}`);
      const [first, second] = data.results;
      const isReadable = first && isInShoppersScript(emirateOf(first)?.long_name);
      return getEmirateAreaData(isReadable ? first : second);
    }),

  /** Finds the shop's own region and area for the names of a place. */
  googleAPIReverseGeocoding: (regions: RegionOption[], details?: LocationDetails) =>
    orNothing(async () => {
      if (!details) return undefined;
      const emirateDetail = findRegion(regions, details);
      if (!emirateDetail) return { emirateDetail, areaDetails: undefined };
      const areas = await CommonService.fetchRegionAreas({
        region: emirateDetail.value,
        country: ConfigHelper.getCountryCode().toUpperCase(),
      });
      return { emirateDetail, areaDetails: findArea(areas, details) };
    }),
};

let isStarted = false;

/** The Broadleaf root's way to its back end: one object with every operation. */
export const BLService = {
  getInstance(): typeof operations {
    if (!isStarted) {
      isStarted = true;
      restoreGuestCart();
    }
    return operations;
  },
  get instance(): typeof operations {
    return BLService.getInstance();
  },
};
