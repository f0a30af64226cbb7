import { CommonService } from '@/api/CommonService';
import { AreaSelectionRepository } from './AreaSelectionRepository';

/** The account keeps the area for the shopper's other devices. */
export const saveAreaOfShopper = async (areaCode: string): Promise<unknown> =>
  AreaSelectionRepository.saveLocation({
    pathParams: await CommonService.getUserBasePathParams(),
    params: { areaCode },
  });
