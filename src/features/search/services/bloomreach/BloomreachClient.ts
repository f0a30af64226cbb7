/*
 * Sends GET requests to the engine's search and suggestion services, each under its own configured
 * base URL; undefined stands where parameters would go, because the address already holds them
 * all.
 */
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BloomreachAnswer, BloomreachSuggestions } from './BloomreachAnswer';

/** The engine's two services. The given addresses are already encoded. */
export const BloomreachClient = {
  getProductsForSearch: (address: string): Promise<BloomreachAnswer> =>
    outsideClient(ConfigHelper.bloomreachSearchBaseUrl()).get(address, undefined, {
      apiName: 'bloomreachSearch',
    }),
  getSearchSuggestions: (address: string): Promise<BloomreachSuggestions> =>
    outsideClient(ConfigHelper.bloomreachSuggestionBaseUrl()).get(address, undefined, {
      apiName: 'bloomreachSuggestions',
    }),
};
