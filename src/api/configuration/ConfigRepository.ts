import { ConfigApiName } from '../callNames';
import { outsideClient } from '../outsideClient';

const headers = { 'Cache-Control': 'no-cache' };

/** The body as it came: whether it is a document at all is decided where it is used. */
const load =
  (apiName: string) =>
  async (url: string): Promise<unknown> =>
    (await outsideClient('').call({ url, headers, options: { apiName } })).data;

/** Each call takes a whole address and answers with the document. They are public: nothing of the shopper is sent. */
export const ConfigRepository = {
  getVersionData: load(ConfigApiName.config.getVersionData),
  getConfigData: load(ConfigApiName.config.getConfigData),
};
