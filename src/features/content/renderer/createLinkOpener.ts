import { startListingTrace } from '@/features/search/services/startListingTrace';
import { isProductSearchUrl } from '@/navigation/links/linkTests';
import { openPageLink } from '@/navigation/openLink';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { PageFacts } from './PageContext';

/** Opens a link of a content page, and measures how long a listing takes to open. */
export const createLinkOpener =
  (navigation: AppNavigation, from: 'HOME' | 'CATEGORY' = 'HOME'): PageFacts['openLink'] =>
  (url, more) => {
    if (isProductSearchUrl(url)) startListingTrace(`${from}_TO_PLP`);
    openPageLink(url, navigation, more);
  };
