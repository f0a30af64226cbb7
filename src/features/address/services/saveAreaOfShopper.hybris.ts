import { AreaSelectionRepository } from './AreaSelectionRepository';

/** The account keeps the area for the shopper's other devices. */
export const saveAreaOfShopper = (areaCode: string): Promise<unknown> =>
  AreaSelectionRepository.saveAccountArea(areaCode);
