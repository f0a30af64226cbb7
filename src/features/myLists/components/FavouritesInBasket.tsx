import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { listedOf } from '@/features/favourites/models/Listed';
import { FAVOURITES_NAME, type OpenList } from '@/features/favourites/models/SavedList';
import { listCore } from '@/features/favourites/services/listCore';
import { FavouriteSelector } from '@/features/favourites/state/FavouriteSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { createStyles } from '@/theme/createStyles';
import { reportAdded } from '../addFromList';
import { useAddFromList } from '../hooks/useAddFromList';
import { useListProducts } from '../hooks/useListProducts';
import { openListed } from '../openListed';
import { type ListedChoice, ListedRow } from './ListedRow';

interface Props {
  /** False under a tab, which has the title already. */
  isTitled: boolean;
}

const PAGE = 10;

/** The hearts have read them already. */
const openKnownFavourites = async (): Promise<OpenList> => ({
  guid: '',
  name: FAVOURITES_NAME,
  productIds: FavouriteSelector.getFavourites(getState()),
});

/** The shopper's favourites below the basket, each with a button to move it there. */
export function FavouritesInBasket({ isTitled }: Props) {
  const { t } = useTranslation();
  const list = useListProducts(openKnownFavourites);
  const [count, setCount] = useState(PAGE);
  const [movedIds, setMovedIds] = useState<readonly string[]>([]);
  const limit = ConfigHelper.getWishlistConfig().maxProductsInCart;

  const { busy, add, sheet } = useAddFromList(async (product) => {
    setMovedIds((ids) => [...ids, product.id]);
    reportAdded();
    await remove(product);
  }, 'WishListInCart');
  const move = (product: SearchProduct, choice: ListedChoice) => {
    RecommendationsService.trackMonetateABTest(PageTypeEvents.WISHLIST_IN_CART_CLICKED);
    add(product, choice);
  };

  const remove = (product: SearchProduct) =>
    list.dropAfter(listCore.setFavourite(listedOf(product), false), product);

  const availableProducts = list.products.filter(({ inStock }) => inStock !== 0 && inStock !== false);
  const visibleProducts = availableProducts.slice(0, Math.min(count, limit));
  const mayHaveMore =
    visibleProducts.length < limit &&
    (availableProducts.length > visibleProducts.length || list.state.hasMore);
  const { loadMore, reload } = list.loader;
  // A line that was saved for later appears at once, even if it had been moved to the basket from here.
  const favouriteCount = useSelector(FavouriteSelector.getFavourites).length;
  const previousCount = useRef(favouriteCount);
  useEffect(() => {
    if (favouriteCount > previousCount.current) {
      setMovedIds([]);
      reload();
    }
    previousCount.current = favouriteCount;
  }, [favouriteCount, reload]);
  useEffect(() => {
    if (availableProducts.length < count && list.state.hasMore) loadMore();
  }, [availableProducts.length, count, list.state.hasMore, loadMore]);

  if (visibleProducts.length === 0) return null;
  return (
    <View style={styles.section} testID="favouritesInBasket">
      <View style={styles.heading}>
        {isTitled && (
          <Text role="heading" aria-level={2} type="large" textType="bold">
            {t('checkOut:fromYourSavedFavourites')}
          </Text>
        )}
        <Text type="small" isQuiet>
          {t('checkOut:showingOnlyInstockItems')}
        </Text>
      </View>
      {visibleProducts.map((product) =>
        movedIds.includes(product.id) ? (
          <View key={product.id} style={styles.moved}>
            <Text numberOfLines={1} style={styles.name}>
              {product.name}
            </Text>
            <Text type="small" textType="bold" style={styles.done}>
              {t('checkOut:movedToBasket')}
            </Text>
          </View>
        ) : (
          <ListedRow
            key={product.id}
            product={product}
            action={t('discovery:moveToBasket')}
            isBusy={busy === product.id}
            onAddPress={move}
            onPress={(pressed) => openListed(pressed, t('myAccount:myFavourites'))}
            onRemovePress={isHybris ? undefined : remove}
          />
        ),
      )}
      {mayHaveMore && (
        <Button
          type="link"
          size="small"
          textType="bold"
          title={t('common:showMore')}
          icon="chevron-down"
          isIconAtEnd
          isBusy={list.state.isLoadingMore}
          onPress={() => setCount((now) => now + PAGE)}
          testIdButton="btnMoreFavourites"
        />
      )}
      {sheet}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  section: { backgroundColor: colors.white, paddingVertical: 16 },
  heading: { paddingHorizontal: layout.screenPadding, gap: 2 },
  moved: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    marginHorizontal: layout.screenPadding,
  },
  name: { flex: 1 },
  done: { color: colors.green },
}));
