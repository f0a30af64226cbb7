import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { IPageSource } from '@/utils/constants/screens';

/** Opens another search on top of the listing. */
export const openSearchFrom = (navigation: AppNavigation): void =>
  navigation.push('search', {
    shouldFocusKeyboard: true,
    ...(!isHybris && { isFromExtendedSearch: true, pageSource: IPageSource.plp }),
  });
