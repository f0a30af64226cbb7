import type { ApiClient } from '@/api/ApiClient';
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';

export interface ContentParams {
  depth: string;
  format: string;
  locale: string;
}

let client: ApiClient | undefined;

/** Another configuration may name another host. */
function current(): ApiClient {
  const host = ConfigHelper.getAmplienceURL();
  if (client?.baseUrl !== host) client = outsideClient(host);
  return client as ApiClient;
}

const asker =
  (way: 'key' | 'id') =>
  <Answer>(item: string, params: ContentParams, apiName?: string): Promise<Answer> =>
    current().get(`/content/${way}/${encodeURIComponent(item)}`, params, { apiName });

/**
 * The way to the content-delivery service. It lies outside the shop, so nothing that tells who the shopper is may
 * go there.
 */
export const ContentClient = { byKey: asker('key'), byId: asker('id') };
