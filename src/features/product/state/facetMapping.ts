import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { SearchActions } from '@/features/search/state/SearchActions';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { ProductDetailRepository } from '../services/ProductDetailRepository';

async function loadFacetMapping(categoryCode: string): Promise<unknown> {
  const asked = {
    pathParams: { ...CommonService.getBasePathParams(), categoryCode },
    params: { appId: ConfigHelper.getAppId(), fields: 'FULL' },
  };
  try {
    return await ProductDetailRepository.getFacetMapping(asked);
  } catch (error) {
    if (isHybris) throw error;
    const atCommerce = { ...asked, isFallback: true };
    return ProductDetailRepository.getFacetMapping(atCommerce);
  }
}

/** Which filters a category has. */
export const fetchFacetMapping = request<{ categoryCode: string }>({
  name: 'Facet mapping',
  isPublic: true,
  call: ({ categoryCode }) => loadFacetMapping(categoryCode),
  success: SearchActions.getFacetMappingSuccess,
  failure: SearchActions.getFacetMappingFailure,
});
