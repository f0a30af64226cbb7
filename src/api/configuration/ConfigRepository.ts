import { ConfigApiName } from '../HybrisApiNames';
import { ConfigGatewayClient } from './ConfigGatewayClient';

const headers = { 'Cache-Control': 'no-cache' };

/** The body as it came: whether it is a document at all is decided where it is used. */
async function load(address: string, apiName?: string): Promise<unknown> {
  const { data } = await ConfigGatewayClient.instance.call({ url: address, headers, options: { apiName } });
  return data;
}

/** Each call takes a whole address and answers with the document. */
export const ConfigRepository = {
  load: (address: string) => load(address),
  getVersionData: (address: string) => load(address, ConfigApiName.config.getVersionData),
  getConfigData: (address: string) => load(address, ConfigApiName.config.getConfigData),
};
