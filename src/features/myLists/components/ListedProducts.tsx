import { FlashList } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { ListingFooter } from '@/features/listing/components/ListingFooter';
import type { SearchProduct } from '@/models/SearchProduct';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { GACustomDimensionKey, ListNamesForScreens } from '@/utils/AppConstants';
import { useAddFromList } from '../hooks/useAddFromList';
import type { useListProducts } from '../hooks/useListProducts';
import { ListedRow } from './ListedRow';

interface Props {
  list: ReturnType<typeof useListProducts>;
  /** As reports call it. */
  name: string;
  action: string;
  onAdded: (product: SearchProduct) => void;
  onRemovePress?: (product: SearchProduct) => void;
  empty: ReactNode;
  header?: ReactElement;
  /** Once all of it is there. */
  footer?: ReactElement;
}

const keyOf = ({ id }: SearchProduct): string => id;

/** The products of a list, with the way into the basket. */
export function ListedProducts({ list, name, action, onAdded, onRemovePress, empty, header, footer }: Props) {
  const { products, isLoading, isLoadingMore, hasMore, error, loader } = list;
  const { busy, add, sheet } = useAddFromList(onAdded);

  const open = (product: SearchProduct) =>
    openProduct(
      {
        code: isHybris ? product.id : product.productId,
        sku: product.sku,
        name: product.name,
        picture: product.imageSquare || product.imagePortrait,
        brand: product.manufacturer,
        price: product.price,
        wasPrice: product.wasPrice,
      },
      {
        from: ListNamesForScreens.favourite,
        list: { listId: list.list?.shareUrl ?? '', listName: name, listType: GACustomDimensionKey.wishlist },
      },
    );

  return (
    <View style={styles.fill}>
      <StateAwareComponent
        error={products.length === 0 && error ? error.message : ''}
        onErrorPress={loader.retry}
        loading={products.length === 0 && (isLoading || !list.isKnown)}
        renderLoading={<LoadingSpinner visible />}
        empty={list.isEmpty}
        renderEmpty={empty}
        renderComponent={
          <FlashList
            data={products as SearchProduct[]}
            keyExtractor={keyOf}
            extraData={busy}
            renderItem={({ item }) => (
              <ListedRow
                product={item}
                action={action}
                isBusy={busy === item.id}
                onAddPress={add}
                onPress={open}
                onRemovePress={onRemovePress}
              />
            )}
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
