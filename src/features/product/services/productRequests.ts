import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ANONYMOUS } from '@/features/session/AuthConstants';
import { HybrisAuthenticationService } from '@/features/session/services/HybrisAuthenticationService';
import type { ProductRequest } from './productCalls';

/** A request about one product, with all that the back end can tell. */
export const productRequest = (productId: string, params: object = {}): ProductRequest => ({
  pathParams: { ...CommonService.getBasePathParams(), productId },
  params: { appId: ConfigHelper.getAppId(), fields: 'FULL', ...params },
});

/** The signed-in shopper's id; nothing for a guest. */
export async function getSignedInUserId(): Promise<string | undefined> {
  const userId = await HybrisAuthenticationService.getUserId();
  return userId === ANONYMOUS ? undefined : userId;
}

/** Identifies the shopper; guests by the recommendation engine's id of this phone. */
export async function shopperParams(): Promise<{ userId: string } | { deviceId: string }> {
  const userId = await getSignedInUserId();
  return userId ? { userId } : { deviceId: await RecommendationsService.engine.getUserId() };
}

const joined = (...options: string[]): { options?: string } => {
  const wanted = options.filter(Boolean).join(',');
  return wanted ? { options: wanted } : {};
};

/** The groups of fields that each product call asks for. */
export const productOptions = {
  whole(): { options?: string } {
    const { extendedProdRef } = ConfigHelper.getPdpOptionsForApiParams();
    return ConfigHelper.isAddOptionKeyValueInProductApi() ? joined(extendedProdRef) : {};
  },
  static(isEnhancedSimplifiedPDPEnabled = false): { options?: string } {
    const { staticFull, extendedProdRef, qrtGrouppedClass } = ConfigHelper.getPdpOptionsForApiParams();
    return joined(staticFull, extendedProdRef, isEnhancedSimplifiedPDPEnabled ? qrtGrouppedClass : '');
  },
  dynamic: (): { options?: string } => joined(ConfigHelper.getPdpOptionsForApiParams().dynamicFull),
};
