import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';

type Json = Record<string, unknown>;

const HYBRIS = 'api/customer/hybris-orders';

const getFromHybris = (email: string, lang: string, order = ''): Promise<Json> =>
  BLCustomerClient.get(
    HYBRIS + (order && `/${encodeURIComponent(order)}`),
    { email, lang },
    // The service may not know the shopper.
    order ? { expects: ['code'] } : { mayBeNone: true },
  );

const postToHybris = (order: string, tail: string, params: Json, data: Json): Promise<Json> =>
  BLCustomerClient.request({
    method: 'post',
    url: `${HYBRIS}/${encodeURIComponent(order)}/${tail}`,
    params,
    data,
  });

/** The service reads a multipart form. The HTTP client writes the header, which names the boundary. */
async function getFromMagento(fields: Record<string, string>, tail = ''): Promise<Json> {
  const data = new FormData();
  for (const [name, value] of Object.entries(fields)) data.append(name, value);
  const answer = await BLCustomerClient.request<Json & { data?: Json }>(
    { method: 'post', url: ConfigHelper.getMagentoOrderHistoryURL() + tail, data },
    { expects: 'record', mayBeNone: true },
  );
  return answer.data ?? answer;
}

export interface MagentoCustomer {
  cid: string;
  lang: string;
}

/** The shopper's orders at Hybris and Magento. */
export const foreignOrders = {
  getOrderHistoryFromHybris: (email: string, language: string) => getFromHybris(email, language),
  getOrderFromHybris: getFromHybris,
  /** Cancels, or returns delivered goods. */
  cancelHybrisOrder: (order: string, params: Json, data: Json) =>
    postToHybris(order, 'cancelreturn', params, data),
  getHybrisRefundOptions: (order: string, params: Json, data: Json) =>
    postToHybris(order, 'refundoptions', params, data),
  listCustomerOrderHistoryFromMagento: ({ cid, lang, page }: MagentoCustomer & { page: string }) =>
    getFromMagento({ cid, lang, page }),
  getOrderFromMagento: ({ cid, lang, order }: MagentoCustomer & { order: string }) =>
    getFromMagento({ cid, lang, order }, '/details'),
};
