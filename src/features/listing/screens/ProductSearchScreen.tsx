import { View } from 'react-native';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { DeliverTo } from '@/features/address/area/DeliverTo';
import type { SearchEngine } from '@/features/search/models/SearchCriteria';
import { LiveChatButton } from '@/features/session/components/LiveChatButton';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { EmptyListing } from '../components/EmptyListing';
import { ListingPill } from '../components/ListingPill';
import { ListingSkeleton } from '../components/ListingSkeleton';
import { QuickViewModal } from '../components/QuickViewModal';
import { RefineSingleSelectionModal } from '../filters/RefineSingleSelectionModal';
import { FloatingHeader } from '../heading/FloatingHeader';
import { ListingHeader } from '../heading/ListingHeader';
import { ListingToolbar } from '../heading/ListingToolbar';
import { useListingPage } from '../hooks/useListingPage';
import { ProductGrid } from '../tiles/ProductGrid';

/** The products of a search, category, brand or link. */
function Listing({ engine }: { engine?: SearchEngine }) {
  const navigation = useAppNavigation();
  const { toolbar, progress, nothing, heading, grid, pill, sheets } = useListingPage(engine);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={toolbar.onBackPress} />
      <ListingToolbar {...toolbar} />
      <DeliverTo page="listing" />
      <View style={styles.content}>
        <StateAwareComponent
          {...progress}
          renderLoading={<ListingSkeleton />}
          renderEmpty={<EmptyListing {...nothing} />}
          renderComponent={
            <>
              <FloatingHeader height={heading.height} isHidden={heading.isHidden}>
                <ListingHeader {...heading.controls} />
              </FloatingHeader>
              <View style={[styles.content, grid.isRenewing && styles.renewing]}>
                <ProductGrid {...grid.products} />
              </View>
              <ListingPill {...pill} />
            </>
          }
        />
        <LiveChatButton />
      </View>
      {sheets.quickAdd}
      {sheets.quickView && <QuickViewModal {...sheets.quickView} />}
      <RefineSingleSelectionModal {...sheets.facet} />
    </View>
  );
}

export const ProductSearchScreen = () => <Listing />;

/** The listing of Bloomreach. */
export const BLRProductSearchScreen = () => <Listing engine="bloomreach" />;

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, overflow: 'hidden' },
  renewing: { opacity: 0.5 },
}));
