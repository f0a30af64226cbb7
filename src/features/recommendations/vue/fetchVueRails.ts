import { outsideClient } from '@/api/outsideClient';
import type { VuePage } from '@/config/accessors/recommendations';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getEngineUserId } from '@/features/analytics/services/installationIds';
import { LocaleService } from '@/i18n/LocaleService';
import { readModels } from '@/models/model';
import { VueModule } from './VueModule';
import { getCatalogue, type VueContext } from './vueCatalogue';

const TIMEOUT_MS = 5000;

export interface VueRequest extends VueContext {
  page: VuePage;
  /** Number of the signed-in shopper. */
  customerId?: string;
  /** Leaves out matching products, which another rail shows. */
  isWithoutCrossSelling?: boolean;
}

export interface VueResponse {
  modules: VueModule[];
  correlationId: string;
}

interface DeliveredRails {
  correlationId?: string;
  modules?: Record<string, unknown>[];
}

/** The rails of a page in their order. A broken answer is a failure, not a page without rails. */
export async function fetchVueRails({
  page,
  customerId,
  isWithoutCrossSelling,
  ...context
}: VueRequest): Promise<VueResponse> {
  const { correlationId = '', modules } = await outsideClient(
    ConfigHelper.getVueUrl(),
    TIMEOUT_MS,
  ).post<DeliveredRails>('/recommendations', {
    page,
    user: customerId || (await getEngineUserId()),
    language: LocaleService.current().language,
    country: ConfigHelper.getCountryCode(),
    concept: ConfigHelper.getConceptName(),
    catalogs: getCatalogue(context),
  });
  if (!Array.isArray(modules)) throw new Error('The answer holds no rails');
  const slots = ConfigHelper.getSupportedVueRecoListSlotIdsForPage(page, isWithoutCrossSelling);
  return {
    correlationId,
    modules: readModels(VueModule, modules)
      .filter(({ slot_id, data }) => slots.includes(slot_id) && data.length > 0)
      .sort((one, other) => one.order - other.order),
  };
}
