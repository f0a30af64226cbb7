import type { ApiClient } from '@/api/ApiClient';
import { outsideClient } from '@/api/outsideClient';
import { queryOf } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { numberOf } from '@/utils/numberOf';
import type { AlgoliaAnswer, AlgoliaQuery, AlgoliaResult, BRHeader } from '../models/AlgoliaQuery';

interface CallOptions {
  order?: string;
  /** The web page that the answer is for. Only searches through the mapper have it. */
  header?: BRHeader;
  /** Includes sponsored products. */
  queryFcc?: boolean;
}

interface Access {
  appId: string;
  apiKey: string;
  productIndex: string;
}

interface Request {
  indexName: string;
  params: string;
}

type Numbers = Partial<Record<string, number>>;

const readNumbers = <Row extends Numbers>(table: Partial<Record<string, Row>> = {}) =>
  Object.fromEntries(
    Object.entries(table).map(([name, row = {}]) => [
      name,
      Object.fromEntries(Object.entries(row).map(([key, value]) => [key, numberOf(value) ?? 0])) as Row,
    ]),
  );

/** Counts may come as texts, under any name. */
const readCounts = ({ results = [], ...answer }: AlgoliaAnswer): AlgoliaAnswer => ({
  ...answer,
  results: results.map((result) => ({
    ...result,
    nbHits: numberOf(result.nbHits) ?? 0,
    facets: readNumbers(result.facets),
    facets_stats: readNumbers(result.facets_stats),
  })),
});

/** The products' index has a copy for each sort order, except for relevance. */
const indexInOrder = (index: string, order = ''): string => (order ? `${index}_${order}` : index);

/** Client for the public interface of the search index. */
function algoliaClient(access: () => Access) {
  const client = (): ApiClient =>
    outsideClient(ConfigHelper.getAlgoliaConfig().host || `https://${access().appId}-dsn.algolia.net`);
  const options = (apiName: string) => {
    const { appId, apiKey } = access();
    const headers = { 'X-Algolia-Application-Id': appId, 'X-Algolia-API-Key': apiKey };
    return { apiName, headers };
  };

  async function sendQueries(
    requests: Request[],
    { header, queryFcc = false }: CallOptions,
  ): Promise<AlgoliaAnswer> {
    const mapperUrl = header && ConfigHelper.bloomreachConfig()?.mapperUrl;
    const answer: AlgoliaAnswer = mapperUrl
      ? await outsideClient(mapperUrl).post('', { requests, header, queryFcc }, undefined, {
          apiName: 'searchMapper',
        })
      : await client().post('/1/indexes/*/queries', { requests }, undefined, options('searchMultiple'));
    return readCounts(answer);
  }

  function searchMultiple(queries: AlgoliaQuery[], call: CallOptions): Promise<AlgoliaAnswer> {
    const indexName = indexInOrder(access().productIndex, call.order);
    return sendQueries(
      queries.map((query) => ({ indexName, params: queryOf(query) })),
      call,
    );
  }

  return {
    searchMultiple,
    search: async (query: AlgoliaQuery, call: CallOptions = {}): Promise<AlgoliaResult> =>
      (await searchMultiple([query], call)).results?.[0] ?? {},
    /** Searches the texts that other shoppers have searched for. */
    async searchTexts(query: AlgoliaQuery, call: CallOptions): Promise<AlgoliaResult> {
      const indexName = `${ConfigHelper.getAlgoliaConfig().querySuggestionIndex}_${ConfigHelper.getLanguage()}`;
      return (await sendQueries([{ indexName, params: queryOf(query) }], call)).results?.[0] ?? {};
    },
    getCategory(code: string): Promise<Record<string, unknown>> {
      const { categoryIndex } = ConfigHelper.getAlgoliaConfig();
      const path = `/1/indexes/${encodeURIComponent(categoryIndex)}/${encodeURIComponent(code)}`;
      return client().get(path, undefined, options('searchCategory'));
    },
  };
}

export const AlgoliaClient = algoliaClient(ConfigHelper.getAlgoliaConfig);

/** Lists of favourites have an index of their own, and may have an account of their own. */
export const AlgoliaFavouriteClient = algoliaClient(() => {
  const config = ConfigHelper.getAlgoliaConfig();
  return {
    appId: config.favouriteAppId || config.appId,
    apiKey: config.favouriteApiKey || config.apiKey,
    productIndex: config.favouritesProductIndex,
  };
});
