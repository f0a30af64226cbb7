import { useEffect, useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CMSPage } from '@/features/home/models/CMSPage';
import { CmsPageService } from '@/features/home/services/CmsPageService';
import { ThemeService } from '@/theme/ThemeService';
import { Logger } from '@/utils/Logger';

/** What editors show to shoppers who found nothing; the screen does without. */
export function useNoResultsContent(): CMSPage | undefined {
  const [page, setPage] = useState<CMSPage>();
  useEffect(() => {
    let isShown = true;
    const name = ThemeService.getComponentLayout({ name: 'noSearchResultPageID' });
    CmsPageService.getInHouseLandingCmsPage(`${ConfigHelper.getSiteId()}-${name}`).then(
      (content) => isShown && setPage(content),
      (error) => Logger.info('No content for a search without results', error),
    );
    return () => {
      isShown = false;
    };
  }, []);
  return page;
}
