import { ConfigHelper } from '@/config/ConfigHelper';

/** Kuwait's addresses tell street and block apart. */
export const hasBlocks = (): boolean => ConfigHelper.isKuwait() && ConfigHelper.isEnabledKuwaitBlocks();
