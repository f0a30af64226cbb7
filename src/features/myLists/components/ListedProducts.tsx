import { FlashList } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { ListingFooter } from '@/components/list/ListingFooter';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { askListInventory } from '@/features/listing/hooks/askStoreInventory';
import { useFastDelivery } from '@/features/listing/hooks/useFastDelivery';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { useAddFromList } from '../hooks/useAddFromList';
import type { useListProducts } from '../hooks/useListProducts';
import { openListed } from '../openListed';
import { ListedRow } from './ListedRow';

interface Props {
  list: ReturnType<typeof useListProducts>;
  /** The list's name in analytics. */
  name: string;
  action: string;
  onAdded: (product: SearchProduct) => void;
  /** Names this place in reports of failed adds. */
  source?: string;
  onRemovePress?: (product: SearchProduct) => void;
  empty: ReactNode;
  header?: ReactElement;
  /** Shown below the last product. */
  footer?: ReactElement;
}

const keyOf = ({ id }: SearchProduct): string => id;

/** The products of a list, with the way into the basket. */
export function ListedProducts({
  list,
  name,
  action,
  onAdded,
  source,
  onRemovePress,
  empty,
  header,
  footer,
}: Props) {
  const { products, isLoading, isLoadingMore, hasMore, error, loader } = list;
  const { busy, add, sheet } = useAddFromList(onAdded, source);
  const { lines } = useFastDelivery(products, askListInventory);

  return (
    <View style={styles.fill}>
      <StateAwareComponent
        error={products.length === 0 ? (error?.message ?? '') : ''}
        onErrorPress={loader.retry}
        loading={products.length === 0 && (isLoading || !list.isKnown)}
        renderLoading={<LoadingSpinner visible />}
        empty={list.isEmpty}
        renderEmpty={empty}
        renderComponent={
          <FlashList
            data={products as SearchProduct[]}
            keyExtractor={keyOf}
            extraData={[busy, lines]}
            renderItem={({ item }) => (
              <ListedRow
                product={item}
                action={action}
                isBusy={busy === item.id}
                fastLines={lines}
                onAddPress={add}
                onPress={(pressed) => openListed(pressed, name, list.list?.shareUrl)}
                onRemovePress={onRemovePress}
              />
            )}
            // New products come first and must not stay above the visible part.
            maintainVisibleContentPosition={{ disabled: true }}
            onEndReached={loader.loadMore}
            onEndReachedThreshold={0.8}
            showsVerticalScrollIndicator={false}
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
            testID="listedProducts"
          />
        }
      />
      {sheet}
    </View>
  );
}

const styles = createStyles(() => ({ fill: { flex: 1 } }));
