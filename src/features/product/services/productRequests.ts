import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductRequest } from './productCalls';

/** A request about one product, with all that the back end can tell. */
export const productRequest = (productId: string, params: object = {}): ProductRequest => ({
  pathParams: { ...CommonService.getBasePathParams(), productId },
  params: { appId: ConfigHelper.getAppId(), fields: 'FULL', ...params },
});
