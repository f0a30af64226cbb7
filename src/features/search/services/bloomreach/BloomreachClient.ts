import { heldClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BloomreachAnswer, BloomreachSuggestions } from './BloomreachAnswer';

const searchClient = heldClient();
const suggestionClient = heldClient();

/** The engine's two services. Their addresses come whole: nothing of them is encoded again. */
export const BloomreachClient = {
  getProductsForSearch: (address: string): Promise<BloomreachAnswer> =>
    searchClient(ConfigHelper.bloomreachSearchBaseUrl()).get(address, undefined, {
      apiName: 'bloomreachSearch',
    }),
  getSearchSuggestions: (address: string): Promise<BloomreachSuggestions> =>
    suggestionClient(ConfigHelper.bloomreachSuggestionBaseUrl()).get(address, undefined, {
      apiName: 'bloomreachSuggestions',
    }),
};
