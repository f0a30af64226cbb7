import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isOnBloomreach } from '@/navigation/links/searchEngines';
import { numberInCode } from '@/utils/productCodes';
import { getUniqueUserId } from '../services/installationIds';
import { kitTracker } from './kitTracker';

/** The service's own search hosts take no events. */
const OWN_HOST = 'https://insights.algolia.io';

const EVENT = { click: 'Product Clicked', conversion: 'Product Converted' };

/** Products and their colours, with the search that last led to them. */
const searchOfProduct = new Map<string, string>();

async function send(eventType: keyof typeof EVENT, facts: object): Promise<void> {
  const { host, appId, apiKey, productIndex: index } = ConfigHelper.getAlgoliaConfig();
  const headers = { 'x-algolia-api-key': apiKey, 'x-algolia-application-id': appId };
  const events = [{ eventType, eventName: EVENT[eventType], index, ...facts }];
  try {
    await outsideClient(host || OWN_HOST).request({
      method: 'post',
      url: '/1/events',
      data: { events },
      headers,
    });
  } catch {
    // Lost events are not sent again.
  }
}

/** Reports opened and bought products to the search engine, which learns from them. */
export const insights = kitTracker(
  {
    async TrackAlgoliaClickEvent({ userToken, queryID, objectIDs, positions, baseCode = '' }) {
      if (!userToken || !queryID || !objectIDs || !positions) return;
      for (const code of [...objectIDs, numberInCode(baseCode)]) searchOfProduct.set(code, queryID);
      await send('click', { userToken, queryID, objectIDs, positions });
    },
    async TrackConversionEvent({ productCode, baseCode = '' }) {
      if (!productCode) return;
      const id = searchOfProduct.has(productCode) ? productCode : numberInCode(productCode);
      // The shopper may have found another colour of it.
      const queryID = (baseCode && searchOfProduct.get(numberInCode(baseCode))) || searchOfProduct.get(id);
      const userToken = await getUniqueUserId();
      await send('conversion', { userToken, objectIDs: [id], ...(queryID && { queryID }) });
    },
  },
  { isOn: () => !isOnBloomreach() },
);
