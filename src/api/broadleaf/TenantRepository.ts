import { BLTenantClient } from './BLTenantClient';

/** Which application of the Broadleaf platform this shop is. */
export const TenantRepository = {
  getApplicationById: (id: string) => BLTenantClient.instance.getApplicationById(id),
  getApplicationByToken: (token: string) => BLTenantClient.instance.getApplicationByToken(token),
  getApplicationByUrl: (url: string) => BLTenantClient.instance.getApplicationByUrl(url),
  /** The tenant service knows no products. */
  getProduct: async (_id: unknown): Promise<undefined> => undefined,
};
