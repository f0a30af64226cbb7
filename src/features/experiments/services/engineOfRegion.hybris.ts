import { ConfigHelper } from '@/config/ConfigHelper';
import type { Engine } from './Engine';
import { MonetateService } from './MonetateService.hybris';

/** India has an engine of its own. */
export const engineOfRegion = async (): Promise<Engine> =>
  ConfigHelper.getStrandsConfig().isEnabled
    ? (await import('../strands/StrandsService')).StrandsService
    : MonetateService;
