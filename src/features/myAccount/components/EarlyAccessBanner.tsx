import { useMemo } from 'react';
import { ComponentType } from '@/features/home/models/ComponentType';
import { ContentPage } from '@/features/home/renderer/CMSPageRenderer';
import { widgets } from '@/features/home/renderer/widgets';
import { CmsPageService } from '@/features/home/services/CmsPageService';
import { navigateToLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useOwnData } from '../useOwnData';

const TYPE = ComponentType.QRTPromotionalSegmentBannerComponent;

/** What members see before others do. Without such a banner there is nothing. */
export function EarlyAccessBanner() {
  const navigation = useAppNavigation();
  const { data: page } = useOwnData(CmsPageService.getMyAccountEarlyAccessBannerDetails);
  const facts = useMemo(
    () => ({
      openLink: (url: string) => navigateToLink(url, navigation),
      screenName: 'MyAccount',
    }),
    [navigation],
  );
  const slot = page?.slots.find(({ components }) => components.some(({ type }) => type === TYPE));
  const component = slot?.components.find(({ type }) => type === TYPE);
  const Widget = widgets[TYPE];
  if (!slot || !component?.trendingBanners?.length || !Widget) return null;
  return (
    <ContentPage componentData={page} facts={facts}>
      <Widget component={component} slotId={slot.slotId} verticalSlotIndex={0} />
    </ContentPage>
  );
}
