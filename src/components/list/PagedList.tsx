import type { FlashListRef } from '@shopify/flash-list';
import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { messageOf } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import { FlashList } from '@/platform/FlashList';
import { ScrollView } from '@/platform/ScrollView';
import type { ListingLoader, ListingState } from '@/utils/listingLoader';
import { ListSkeleton } from '../state/ListSkeleton';
import { StateAwareComponent } from '../state/StateAwareComponent';
import { ListingFooter } from './ListingFooter';

interface Props<Item> {
  ref?: Ref<FlashListRef<Item>>;
  /** The result of `useListing`. */
  list: readonly [ListingState<Item>, ListingLoader<Item>];
  idOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement | null;
  /** Shown once it is certain that there is nothing. */
  empty: ReactNode;
  /** Replaces the usual message when the first page failed. */
  failure?: ReactNode;
  /** Scrolls away with the items. */
  header?: ReactElement;
  /** Content after the last item, once all pages are loaded. */
  footer?: ReactElement;
  /** Called with the distance that the list has scrolled. */
  onScroll?: (top: number) => void;
  /** Redraws the items when it changes. */
  extraData?: unknown;
  testID?: string;
}

/** A list that loads more at its end, with its loading, error and empty states. */
export function PagedList<Item>({
  ref,
  list,
  idOf,
  renderItem,
  empty,
  failure,
  header,
  footer,
  onScroll,
  extraData,
  testID,
}: Props<Item>) {
  const [{ items, isLoading, isLoadingMore, hasMore, nextPage, error }, loader] = list;
  const hasNone = items.length === 0;
  return (
    <StateAwareComponent
      error={hasNone && error ? messageOf(error) || I18nService.t('common:genericError') : ''}
      renderError={failure}
      onErrorPress={loader.retry}
      loading={hasNone && (isLoading || nextPage === 0)}
      renderLoading={<ListSkeleton />}
      empty={hasNone && !hasMore}
      renderEmpty={<ScrollView contentContainerStyle={styles.empty}>{empty}</ScrollView>}
      renderComponent={
        <FlashList
          ref={ref}
          data={items as Item[]}
          keyExtractor={idOf}
          renderItem={({ item }) => renderItem(item)}
          extraData={extraData}
          // New items appear at the top and must be visible.
          maintainVisibleContentPosition={{ disabled: true }}
          onEndReached={loader.loadMore}
          onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
          ListHeaderComponent={header}
          ListFooterComponent={
            hasMore || error ? (
              <ListingFooter
                isLoadingMore={isLoadingMore}
                hasFailed={Boolean(error)}
                onErrorPress={loader.retry}
              />
            ) : (
              footer
            )
          }
          testID={testID}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
