import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Skeleton } from '@/components/state/Skeleton';
import { SectionTitle } from '@/components/text/SectionTitle';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CMSPage } from '@/features/content/models/CMSPage';
import { CMSPageRenderer } from '@/features/content/renderer/CMSPageRenderer';
import type { PageFacts } from '@/features/content/renderer/PageContext';
import { pageRows } from '@/features/content/renderer/pageRows';
import { SCENE_RATIO } from '@/features/content/widgets/bannerLayout';
import { useTranslation } from '@/i18n/useTranslation';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { openListingLink } from '../openListingLink';
import type { ListFacts } from '../reports/listingTracker';

interface Props {
  /** Missing while it loads. */
  page?: CMSPage;
  navigation: AppNavigation;
  pageInfoGa4: ListFacts;
  /** The slots to draw; by default those above the products. */
  slots?: readonly string[];
}

/** The editors' content of a category. */
export function CategoryContent({ page, navigation, pageInfoGa4, slots }: Props) {
  const isTile = slots !== undefined;
  const facts = useMemo<PageFacts>(
    () => ({
      openLink: (url) => openListingLink(url, navigation),
      screenName: 'productSearch',
      // A tile between the products is reported as a tile.
      ...(isTile
        ? { categoryName: 'tile_block', actionName: 'tile_block' }
        : { clpPagePath: pageInfoGa4.listId }),
      pageInfoGa4,
    }),
    [navigation, pageInfoGa4, isTile],
  );
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // Most categories have such a banner at their top.
  const height = Math.round(width * SCENE_RATIO);
  if (!page) return <Skeleton width={width} height={height + 16} blocks={[{ x: 0, y: 0, width, height }]} />;
  const slotOrder = slots ?? ConfigHelper.getCategoryAmplienceDataSlots() ?? [];
  const hasHeading = !isHybris && !isTile && pageRows(page, slotOrder).length > 0;
  return (
    <View
      style={[styles.content, hasHeading && styles.headed]}
      testID={isTile ? 'contentTile' : 'categoryContent'}
    >
      <CMSPageRenderer componentData={page} slotOrder={slotOrder} facts={facts} />
      {hasHeading && <SectionTitle title={t('common:exploreAllProducts')} />}
    </View>
  );
}

const styles = createStyles(() => ({
  // The first slot has space of its own above it.
  content: { marginTop: -16, paddingBottom: 16 },
  headed: { paddingBottom: 0 },
}));
