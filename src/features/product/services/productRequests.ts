import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductRequest } from './productCalls';

/** A request for one product with all its fields. */
export const productRequest = (productId: string, params: object = {}): ProductRequest => ({
  pathParams: { ...CommonService.getBasePathParams(), productId },
  params: { appId: ConfigHelper.getAppId(), fields: 'FULL', ...params },
});
