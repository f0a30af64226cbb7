import type { ApiClient } from '@/api/ApiClient';
import { outsideClient } from '@/api/outsideClient';
import { service } from '@/config/presets/services';

const ENDPOINT = `${service('collectionpoints')}/api/v0.2/client/collectionpoint`;

let held: ApiClient | undefined;

/** Holds the client of the collection partner. The delivery step may change its address. */
export const FodelClient = {
  get instance(): ApiClient {
    return held ?? FodelClient.initialize();
  },
  set instance(client: ApiClient) {
    held = client;
  },
  initialize: (): ApiClient => FodelClient.updateClient(ENDPOINT),
  updateClient(baseUrl: string): ApiClient {
    held = outsideClient(baseUrl);
    return held;
  },
};
