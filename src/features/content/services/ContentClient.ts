import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ContentAnswer } from '../transform/DeliveredContent';

/** Nested content comes with its page, all of it in the shopper's language. */
const createFetcher =
  (way: 'key' | 'id') =>
  <Content>(item: string, apiName?: string): Promise<ContentAnswer<Content>> =>
    outsideClient(ConfigHelper.getAmplienceURL()).get(
      `/content/${way}/${encodeURIComponent(item)}`,
      { depth: 'all', format: 'inlined', locale: ConfigHelper.getLanguage() },
      { apiName },
    );

/** Client of the content-delivery service. It is outside the shop, so it gets no data about the shopper. */
export const ContentClient = { byKey: createFetcher('key'), byId: createFetcher('id') };
