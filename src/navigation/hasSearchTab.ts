import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';

/** Elsewhere the search page opens from the header. */
export const hasSearchTab = (): boolean => isHybris && !ConfigHelper.isThemeSupport;
