import { heldClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';

export interface ContentParams {
  depth: string;
  format: string;
  locale: string;
}

const clientOf = heldClient();

const asker =
  (way: 'key' | 'id') =>
  <Answer>(item: string, params: ContentParams, apiName?: string): Promise<Answer> =>
    clientOf(ConfigHelper.getAmplienceURL()).get(`/content/${way}/${encodeURIComponent(item)}`, params, {
      apiName,
    });

/** Client of the content-delivery service. It is outside the shop, so it gets no data about the shopper. */
export const ContentClient = { byKey: asker('key'), byId: asker('id') };
