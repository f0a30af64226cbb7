import { ApiClientError } from '@/api/ApiClientError';
import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import type { AlgoliaAnswer, Hit } from '../models/AlgoliaQuery';

const PATH = '/api/product-data/productdata';

/** Tells whether products chosen by id come from the shop itself instead of the search index. */
export const usesProductLookup = (): boolean =>
  isHybris ? searchEngines.isProductLookup : ConfigHelper.hasBLCProductInfoLookUpAPI();

/** The ids in filters of the index, such as "objectID:37025610". */
const readProductIds = (filters: readonly string[]): string[] => [
  ...new Set(filters.map((filter) => filter.split(':')[1] ?? filter)),
];

const getEndpoint = () =>
  isHybris
    ? {
        host: ConfigHelper.getApiBaseURL(),
        concept: ConfigHelper.getConceptName().toUpperCase(),
        viewId: ConfigHelper.getCountryCode(),
      }
    : {
        host: ConfigHelper.getEnvSpecificAppHostName(),
        concept: ConfigHelper.getConceptNameForProductData(),
        viewId: ConfigHelper.bloomreachConfigViewId(),
      };

/** A connection that is lost, or a back end that is down. */
const isOutage = (error: unknown): boolean => {
  const status = error instanceof ApiClientError ? (error.details.statusCode ?? 0) : 0;
  return status === 0 || status >= 500;
};

/** Products by their ids, as the search index would answer. */
export const ProductListInfoClient = {
  /** A shopper's own list must not look empty after a failure. Rails may. */
  async getProductDetails(filters: readonly string[], isOwnList = false): Promise<AlgoliaAnswer> {
    const { host, concept, viewId } = getEndpoint();
    const ids = readProductIds(filters);
    if (ids.length === 0) return { results: [{ hits: [] }] };
    const params = {
      productIds: ids.join(','),
      concept,
      language: ConfigHelper.getLanguage(),
      viewId,
      isWishlist: String(isOwnList),
    };
    try {
      const hits = await CommerceClient.get<Hit[]>(host + PATH, params, {
        apiName: callNames.products.getProductListDetails,
        expects: 'list',
        mayBeNone: true,
      });
      return { results: [{ hits }] };
    } catch (error) {
      if (isOwnList && isOutage(error)) throw error;
      Logger.info('Loading the products of a list failed', error);
      return { results: [{ hits: [] }] };
    }
  },
};
