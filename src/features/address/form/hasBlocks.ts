import { ConfigHelper } from '@/config/ConfigHelper';

/** Kuwait's addresses have a field for the street and one for the block. */
export const hasBlocks = (): boolean =>
  ConfigHelper.isCountryKuwait() && ConfigHelper.isEnabledKuwaitBlocks();
