import { callNames } from '../callNames';
import { outsideClient } from '../outsideClient';

const headers = { 'Cache-Control': 'no-cache' };

/** The body is not checked here, but where it is used. */
const load =
  (apiName: string) =>
  async (url: string): Promise<unknown> =>
    (await outsideClient('').call({ url, headers, options: { apiName } })).data;

/**
 * Each call takes a full URL and resolves to the document. The documents are public: nothing about the shopper is sent.
 */
export const ConfigRepository = {
  getVersionData: load(callNames.config.getVersionData),
  getConfigData: load(callNames.config.getConfigData),
};
