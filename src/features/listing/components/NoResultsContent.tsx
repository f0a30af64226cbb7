import { useMemo } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CMSPageRenderer } from '@/features/content/renderer/CMSPageRenderer';
import type { PageFacts } from '@/features/content/renderer/PageContext';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { openPageLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useOptionalData } from '@/store/useOptionalData';

/** The editors' content for searches without results. The page does without when there is none. */
export function NoResultsContent({ onLeave }: { onLeave?: () => void }) {
  const navigation = useAppNavigation();
  const latest = useLatest(onLeave);
  const content = useOptionalData(
    CmsPageService.getInHouseLandingCmsPage,
    `${ConfigHelper.getSiteId()}-noResultSearchpage`,
  );
  const facts = useMemo<PageFacts>(
    () => ({
      openLink(url) {
        latest.current?.();
        openPageLink(url, navigation);
      },
    }),
    [navigation, latest],
  );
  if (!content) return null;
  const slotOrder = ConfigHelper.getNoSearchResultSlots();
  return <CMSPageRenderer componentData={content} slotOrder={slotOrder} facts={facts} />;
}
