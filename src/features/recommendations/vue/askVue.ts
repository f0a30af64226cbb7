import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import { LocaleService } from '@/i18n/LocaleService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { VueModule, type VuePage } from './VueModule';
import { getCatalogue, type VueContext } from './VueUtils';

const TIMEOUT_MS = 5000;

export interface VueQuestion extends VueContext {
  page: VuePage;
  /** Number of the signed-in shopper. */
  customerId?: string;
  /** Leaves out matching products, which another rail shows. */
  isWithoutCrossSelling?: boolean;
}

export interface VueAnswer {
  modules: VueModule[];
  correlationId: string;
}

interface Answer {
  correlationId?: string;
  modules?: Record<string, unknown>[];
}

/** The rails of a page in their order. A broken answer is a failure, not a page without rails. */
export async function askVue({
  page,
  customerId,
  isWithoutCrossSelling,
  ...context
}: VueQuestion): Promise<VueAnswer> {
  const { correlationId = '', modules } = await outsideClient(
    ConfigHelper.getVueUrl(),
    TIMEOUT_MS,
  ).post<Answer>('/recommendations', {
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
    modules: ObjectMapper.deserializeArray(VueModule, modules)
      .filter(({ slot_id, data }) => slots.includes(slot_id) && data.length > 0)
      .sort((one, other) => one.order - other.order),
  };
}
