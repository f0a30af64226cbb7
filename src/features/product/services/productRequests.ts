import { CommonService } from '@/api/CommonService';
import type { ProductRequest } from './productCalls';

/** A request for one product with all its fields. */
export const productRequest = (productId: string, params: object = {}): ProductRequest => ({
  pathParams: { ...CommonService.getBasePathParams(), productId },
  params: { fields: 'FULL', ...params },
});
