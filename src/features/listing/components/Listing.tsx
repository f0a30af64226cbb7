/*
 * Loads the products of a listing and shows them in a grid under a floating header, with filters,
 * sale timer and quick view around it. The loader's first response and state feed the facets,
 * which give the active filters; these shape the subject, the tracking and the tiles, so the order
 * of the hooks follows their data. User actions go back through the filter choices or the loader.
 * Finally one of skeleton, error, empty message or grid is chosen from the loader's state and the
 * tiles shown.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { ListingFooter } from '@/components/list/ListingFooter';
import { shapeOf } from '@/components/product/tileSize';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { DeliverTo } from '@/features/address/area/DeliverTo';
import type { SearchEngine } from '@/features/search/models/SearchCriteria';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { LiveChatComponent } from '@/features/session/components/LiveChatComponent';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterKeys } from '@/models/FilterKeys';
import type { SearchProduct } from '@/models/SearchProduct';
import { openInTurn } from '@/navigation/openLink';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { useListingFacets } from '../filters/useListingFacets';
import { useListingFilters } from '../filters/useListingFilters';
import { wantedSize } from '../filters/wantedSize';
import { FloatingHeader } from '../heading/FloatingHeader';
import { ListingHeader, listingHeaderHeight } from '../heading/ListingHeader';
import { ListingToolbar } from '../heading/ListingToolbar';
import { useListingTop } from '../heading/useListingTop';
import { useMerchandise } from '../heading/useMerchandise';
import { useAfterSale } from '../hooks/useAfterSale';
import { useFastOnly } from '../hooks/useFastOnly';
import { useListingLook } from '../hooks/useListingLook';
import { useListingSubject } from '../hooks/useListingSubject';
import { useScrollReactions } from '../hooks/useScrollReactions';
import { useSearchListing } from '../hooks/useSearchListing';
import { useViewStyle } from '../hooks/useViewStyle';
import type { ListingParams } from '../ListingParams';
import { openSearchFrom } from '../openSearchFrom';
import { sponsoredViews } from '../reports/sponsoredViews';
import { useListingTracking } from '../reports/useListingTracking';
import { ProductGrid, type ProductGridRef } from '../tiles/ProductGrid';
import { useInserts } from '../tiles/useInserts';
import { useProductPress } from '../tiles/useProductPress';
import { useTiles } from '../tiles/useTiles';
import { EmptyListing } from './EmptyListing';
import { ListingPill } from './ListingPill';
import { ListingSheets } from './ListingSheets';
import { ListingSkeleton } from './ListingSkeleton';
import { QuickViewModal } from './QuickViewModal';

interface Props {
  engine?: SearchEngine;
}

/** The products of a search, category, brand or link. */
export function Listing({ engine }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = useParams<ListingParams>();
  const { timer, flashSaleTitle } = params;
  // Null until the grid has mounted, hence the optional calls when scrolling.
  const grid = useRef<ProductGridRef>(null);

  /** A search that leads to a page was submitted before that was known. Its categories keep its words, and stay. */
  const followRedirect = ({ redirectUrl }: SearchResponse) => {
    // Only a listing with search criteria that was not opened as a redirect already may follow
    // one.
    const isSubmitted = params.searchCriteria && !params.isRedirectUrl;
    // `first` is declared by the statement below, so the hook must not call this while it is
    // itself still being called, or reading `first` would throw. The check on it limits the
    // redirect to the first response.
    if (redirectUrl && !first && isSubmitted) openInTurn(redirectUrl, navigation, true);
  };
  const { stack, first, state, loader } = useSearchListing({ engine, params, onFirstPage: followRedirect });
  // `items` is what the loader holds. The tiles derive `shown` from it, and the grid, the scroll
  // reactions and the fast delivery total use `shown`, while the checks for loading and emptiness
  // start from `items`.
  const { items, totalHits, isLoading, isLoadingMore, error, nextPage } = state;

  useAfterSale(timer, loader.reload);

  // The rest, `offered`, is kept apart because its category filter still passes through
  // `useMerchandise` before the header gets it.
  const { filters, sections, active, canClear, chosen, findFacet, ...offered } = useListingFacets(
    stack,
    first,
  );
  const subject = useListingSubject({ stack, params, first, active });
  const { pageTitle, category, facts } = subject;
  // A listing with a query passes an empty category here, so the category counts only when nothing
  // was searched for.
  const categoryFilter = useMerchandise(offered.categoryFilter, subject.query ? '' : category, active);
  // Zero unless the category has a flexible width. With 48 hits it is 48 or 0, and the tracking
  // and the grid must get the same number.
  const widenedOf = first?.category?.flexiblePlpWidth ? totalHits : 0;
  const { trackPress, trackAdd, noteRail } = useListingTracking({
    ...subject,
    first,
    active,
    isFromSearch: params.isFromSearch,
    widenedOf,
  });

  const look = useListingLook();
  // Goes both to the tiles and to the product page that a press opens, so the two work with the
  // same size.
  const wanted = wantedSize(active);
  const { isFast, shown, isAsking, ...tiles } = useTiles(items, facts, look, timer, trackAdd, wanted);
  // Without a fast delivery switch this is false, so the toolbar then shows the loader's total.
  const isFastOnly = tiles.fastDelivery?.isOn ?? false;
  // True puts the empty message in place of the grid even though `items` may hold products. The
  // message's button then turns the switch off instead of clearing filters.
  const hasNothingFast = useFastOnly({ state, loader, count: shown.length, isOn: isFastOnly, isAsking });

  const showAll = useCallback(() => {
    // Jumps to the top without animation before reloading, so the new products aren't met halfway
    // down the list.
    grid.current?.scrollToOffset({ offset: 0, animated: false });
    loader.reload();
  }, [loader]);
  const choices = useListingFilters({
    stack,
    navigation,
    ...subject,
    timer,
    isFastOnly,
    onShowAllTapped: showAll,
  });
  // The opener gets what is the same for the whole listing. Each press adds the product, its index
  // and whether it comes fast.
  const openPage = useProductPress({
    imageFormat: first?.imageFormat,
    fromNavigationPath: params.fromNavigationPath ?? ListNamesForScreens.productList,
    pageInfoGa4: facts,
    wanted,
    productClick: trackPress,
    flashSaleTitle,
    saleCategory: params.saleCategory,
    timer,
  });
  // Fast delivery is looked up at the press, so the page is opened with what `isFast` says of this
  // very product. The grid and the quick view both go through here.
  const openProduct = useCallback(
    (product: SearchProduct, index: number) => openPage(product, index, { isFfsProduct: isFast(product) }),
    [openPage, isFast],
  );
  const scroll = useScrollReactions(shown.length);
  // Decides both the grid's mode and whether the quick view is mounted at all.
  const view = useViewStyle(first?.category?.is3X3 ?? false);
  // The product in the quick view. The grid sets it when a product is held, and closing sets it
  // back to undefined.
  const [held, hold] = useState<SearchProduct>();
  // Passing the function itself makes React call it once at mount and keep the result, so the same
  // reporter serves the listing across renders.
  const [noteSeen] = useState(sponsoredViews);

  const { top, contentTiles } = useListingTop({
    ...subject,
    active,
    onAnswer: noteRail,
    navigation,
    timer,
    flashSaleTitle,
    hasFastDelivery: tiles.fastDelivery !== undefined,
    sellerInfo: first?.category?.sellerInfo,
  });
  const inserts = useInserts(sections, choices, contentTiles);
  // A boolean rather than the error, so the footer below changes only when there starts or ceases
  // to be an error.
  const hasError = error !== undefined;
  // Memoised, so the grid gets the same function until loading, failure or the loader changes.
  const footer = useMemo(
    () => <ListingFooter isLoadingMore={isLoadingMore} hasFailed={hasError} onErrorPress={loader.retry} />,
    [isLoadingMore, hasError, loader],
  );

  // Shared by the toolbar and the back press handler, so `onGoBack` runs before leaving in either
  // case.
  const goBack = () => {
    params.onGoBack?.();
    navigation.goBack();
  };
  const openSearch = () => openSearchFrom(navigation);
  const goToTop = () => grid.current?.scrollToOffset({ offset: 0, animated: true });
  // Sizes the floating header and, with 8 added, the space above the products. If the two
  // differed, the header would cover the first tiles or leave a gap.
  const headerHeight = listingHeaderHeight(look, categoryFilter);
  // Holds only while there are no items. A reload with products in hand keeps them in the grid at
  // half opacity instead of going back to the skeleton. The skeleton also covers the time before
  // any response, unless that load failed.
  const isFirstLoad = isLoading && items.length === 0;
  // A failure replaces the content only while `nextPage` is 0. With `nextPage` at 2, for example,
  // the products stay and the footer offers the retry. It also hides the total in the toolbar.
  const hasFailed = hasError && nextPage === 0;
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={goBack} />
      <ListingToolbar
        title={pageTitle}
        totalHits={first && !hasFailed ? (isFastOnly ? shown.length : totalHits) : undefined}
        onBackPress={goBack}
        onSearchPress={openSearch}
        isPictures={view.isPictures}
        onViewPress={view.toggle}
      />
      <DeliverTo page="listing" />
      <View style={styles.content}>
        <StateAwareComponent
          error={hasFailed ? t('discovery:listingFailed') : ''}
          onErrorPress={loader.retry}
          loading={isFirstLoad || (!first && !hasFailed)}
          renderLoading={<ListingSkeleton />}
          empty={items.length === 0 || hasNothingFast}
          renderEmpty={
            <EmptyListing
              query={subject.query}
              clearTitle={hasNothingFast ? t('discovery:laterToo') : undefined}
              onClearFilters={
                hasNothingFast ? tiles.fastDelivery?.onPress : canClear ? choices.clearAll : undefined
              }
              onSearchPress={openSearch}
            />
          }
          renderComponent={
            <>
              <FloatingHeader height={headerHeight} isHidden={scroll.isHeaderHidden}>
                <ListingHeader
                  look={look}
                  categoryFilter={categoryFilter}
                  sort={findFacet(FilterKeys.Sort)}
                  filters={filters}
                  active={active}
                  chosen={chosen}
                  canClear={canClear}
                  fastDelivery={tiles.fastDelivery}
                  onCategorySelectedInPage={choices.onCategorySelectedInPage}
                  onFacetOptionSelect={choices.onFacetOptionSelect}
                />
              </FloatingHeader>
              <View style={[styles.content, isLoading && styles.renewing]}>
                <ProductGrid
                  ref={grid}
                  nameLines={look.nameLines}
                  products={shown}
                  isPictures={view.isPictures}
                  onProductHeld={hold}
                  imageFormat={first?.imageFormat ?? ''}
                  widenedOf={widenedOf}
                  inserts={inserts}
                  topSpace={headerHeight + 8}
                  renderOverPicture={tiles.renderOverPicture}
                  renderCorner={tiles.renderCorner}
                  renderBelow={tiles.renderBelow}
                  onPictureTurned={tiles.onPictureTurned}
                  onProductPress={openProduct}
                  onEndReached={loader.loadMore}
                  onScroll={scroll.scrollEnded}
                  onSeen={noteSeen}
                  header={top}
                  footer={footer}
                />
              </View>
              <ListingPill
                filterTitle={look.filterTitle}
                sortTitle={look.sortTitle}
                onFilterPress={scroll.isHeaderHidden ? choices.openFilters : undefined}
                onSortPress={scroll.isHeaderHidden ? choices.openOrder : undefined}
                onTopPress={scroll.showScrollToTop ? goToTop : undefined}
              />
            </>
          }
        />
        <LiveChatComponent />
      </View>
      {tiles.sheet}
      {view.isPictures && (
        <QuickViewModal
          product={held}
          shape={shapeOf(first?.imageFormat ?? '')}
          onClose={() => hold(undefined)}
          onAddToBasket={tiles.add}
          onViewDetails={(product) => openProduct(product, shown.indexOf(product))}
        />
      )}
      <ListingSheets stack={stack} isFastOnly={isFastOnly} choices={choices} findFacet={findFacet} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, overflow: 'hidden' },
  renewing: { opacity: 0.5 },
}));
