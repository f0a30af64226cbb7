import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { BrowseRepository } from './BrowseRepository';
import type { Availability } from './variants/skus';

/** Which articles can be sold, whatever their stock. Empty when the request fails. */
export const fetchAvailability = (skus: string): Promise<Availability[]> =>
  BrowseRepository.getProductAvailability(skus).catch((error) => {
    Logger.info('Loading the availability failed', messageOf(error));
    return [];
  });
