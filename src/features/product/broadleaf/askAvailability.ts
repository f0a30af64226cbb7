import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { BrowseRepository } from './BrowseRepository';
import type { Availability } from './variants/skus';

/** Articles that the shop holds back whatever their stock. Nothing without an answer. */
export const askAvailability = (skus: string): Promise<Availability[]> =>
  BrowseRepository.getProductAvailability(skus).catch((error) => {
    Logger.info('Loading the availability failed', messageOf(error));
    return [];
  });
