import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Skeleton } from '@/components/state/Skeleton';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CMSPage } from '@/features/home/models/CMSPage';
import { CMSPageRenderer } from '@/features/home/renderer/CMSPageRenderer';
import type { PageFacts } from '@/features/home/renderer/PageContext';
import { StackNames } from '@/navigation/StackNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { GAActions } from '@/utils/AppConstants';
import type { ListFacts } from '../listingTracker';
import { openListingLink } from '../openListingLink';

interface Props {
  /** Missing while it is on its way. */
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
      /** The opened listing replaces this one: the way back skips it. */
      openLink: (url) => openListingLink(url, { navigation, action: 'replace' }),
      stackName: StackNames.search,
      screenName: 'productSearch',
      // A tile between the products is reported as one.
      ...(isTile
        ? { categoryName: GAActions.tileBlock, actionName: GAActions.tileBlock }
        : { categoryName: ConfigHelper.getCategoryName(), clpPagePath: pageInfoGa4.listId }),
      pageInfoGa4,
    }),
    [navigation, pageInfoGa4, isTile],
  );
  const { width } = useWindowDimensions();
  // Most categories have such a banner at their top.
  const height = Math.round(width * 0.56);
  if (!page) return <Skeleton width={width} height={height + 16} blocks={[{ x: 0, y: 0, width, height }]} />;
  return (
    <View style={styles.content} testID={isTile ? 'contentTile' : 'categoryContent'}>
      <CMSPageRenderer
        componentData={page}
        slotOrder={slots ?? ConfigHelper.getCategoryAmplienceDataSlots() ?? []}
        facts={facts}
      />
    </View>
  );
}

const styles = createStyles(() => ({
  // The first slot brings room of its own.
  content: { marginTop: -16, paddingBottom: 16 },
}));
