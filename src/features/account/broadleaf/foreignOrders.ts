import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';

type Json = Record<string, unknown>;

const HYBRIS = 'api/customer/hybris-orders';

const getFromHybris = (email: string, order = ''): Promise<Json> =>
  BLCustomerClient.get(
    HYBRIS + (order && `/${encodeURIComponent(order)}`),
    { email, lang: ConfigHelper.getLanguage() },
    // The service may not know the shopper.
    order ? { expects: ['code'] } : { mayBeNone: true },
  );

const postToHybris = (order: string, tail: string, params: Json, data: Json): Promise<Json> =>
  BLCustomerClient.request({
    method: 'post',
    url: `${HYBRIS}/${encodeURIComponent(order)}/${tail}`,
    params: { ...params, lang: ConfigHelper.getLanguage() },
    data,
  });

/** Store code, the same in every language. */
const STORE_CODE = 's001';

/** The service reads a multipart form. The HTTP client writes the header, which names the boundary. */
async function getFromMagento(fields: Record<string, string>, tail = ''): Promise<Json> {
  const data = new FormData();
  for (const [name, value] of Object.entries({ ...fields, lang: STORE_CODE })) data.append(name, value);
  const answer = await BLCustomerClient.request<Json & { data?: Json }>(
    { method: 'post', url: ConfigHelper.getMagentoOrderHistoryURL() + tail, data },
    { expects: 'record', mayBeNone: true },
  );
  return answer.data ?? answer;
}

/** The shopper's orders at Hybris and Magento. */
export const foreignOrders = {
  getOrderHistoryFromHybris: (email: string) => getFromHybris(email),
  getOrderFromHybris: getFromHybris,
  /** Cancels, or returns delivered goods. */
  cancelHybrisOrder: (order: string, params: Json, data: Json) =>
    postToHybris(order, 'cancelreturn', params, data),
  getHybrisRefundOptions: (order: string, params: Json, data: Json) =>
    postToHybris(order, 'refundoptions', params, data),
  listCustomerOrderHistoryFromMagento: (cid: string) => getFromMagento({ cid, page: '1' }),
  getOrderFromMagento: (cid: string, order: string) => getFromMagento({ cid, order }, '/details'),
};
