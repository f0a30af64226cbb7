import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { BrowseRepository } from './BrowseRepository';
import type { Availability } from './variants/skus';

/** What the shop holds back, whatever lies there. Nothing while nobody says. */
export const askAvailability = (skus: string): Promise<Availability[]> =>
  BrowseRepository.getProductAvailability(skus).catch((error) => {
    Logger.info('What is held back is not known', messageOf(error));
    return [];
  });
