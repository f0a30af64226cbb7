import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';

type Fields = Record<string, unknown>;

interface Call extends Pick<RequestOptions, 'headers' | 'expects' | 'mayBeNone' | 'isRepeatable'> {
  params?: Fields;
  data?: Fields;
}

/** Path of the calls that concern no shopper, or a guest. */
export const SERVICE = 'api/customer';

/** Path to the data of one shopper. */
export const customerPath = (id: string, tail = ''): string =>
  `${SERVICE}/customers/${encodeURIComponent(id)}${tail}`;

/**
 * A call of the Broadleaf customer service. Each one names the shop, so that none depends on an earlier one. Of a list,
 * shoppers may have none yet.
 */
export function callCustomerService<Answer>(
  method: string,
  url: string,
  {
    params,
    data,
    headers,
    expects,
    mayBeNone = expects === 'list' && 'missing',
    isRepeatable = method === 'delete',
  }: Call = {},
): Promise<Answer> {
  const config = {
    method,
    url,
    params: { ...params, clientId: ConfigHelper.getBroadleafClientID() },
    data,
    headers: { ...blHeaders.context(), ...headers },
  };
  // A wrong code is an answer, no failure. Some codes are sent by a GET, which then has nothing to read.
  const codeOptions = url.includes('otp') && ({ expects: 'nothing', mayRefuse: false } as const);
  return BLCustomerClient.request<Answer>(config, { expects, mayBeNone, isRepeatable, ...codeOptions });
}
