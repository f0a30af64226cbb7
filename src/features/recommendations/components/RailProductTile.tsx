import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { withLatestHandlers } from '@/components/base/withLatestHandlers';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { ProductTile } from '@/components/product/ProductTile';
import { RAIL_TILE_WIDTH, railShape } from '@/components/product/tileSize';
import { report } from '@/features/analytics/services/report';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { useTranslation } from '@/i18n/useTranslation';
import { isGiftCard } from '@/models/isGiftCard';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

/** Buttons on the tiles of a rail. */
export interface RailButtons {
  /** The page's name in analytics. Without it, the tiles have no button for favourites. */
  heartsOn?: string;
  /** Opens the shopper's lists. The opened sheet must outlive the rail, because a sign-in replaces it. */
  onListPress?: (product: SearchProduct) => void;
  /** Adds a product without opening it. */
  onAddPress?: (product: SearchProduct) => unknown;
}

interface Props
  extends RailButtons,
    Pick<ComponentProps<typeof ProductTile>, 'product' | 'index' | 'onPress'> {}

function Tile({ heartsOn, onListPress, onAddPress, ...tile }: Props) {
  const { t } = useTranslation();
  const { product } = tile;
  const add = useBusyPress(() => {
    if (isHybris) report('add_to_basket', 'add_to_cart_complete_the_look', product.id);
    return onAddPress?.(product);
  });
  return (
    <View style={styles.tile}>
      <ProductTile
        {...tile}
        width={RAIL_TILE_WIDTH}
        shape={railShape()}
        corner={
          heartsOn && (
            <HeartCorner
              product={product}
              page={heartsOn}
              onListPress={onListPress && (() => onListPress(product))}
            />
          )
        }
      />
      {onAddPress && !isGiftCard(product) && (
        <Button
          type="ghost"
          size="small"
          title={t('discovery:addToBasket')}
          aria-label={t('discovery:addListed', { product: product.name })}
          {...add}
          containerStyle={styles.button}
          testIdButton={`quickAdd_${product.id}`}
        />
      )}
    </View>
  );
}

/** A product in a rail. The buttons for adding are aligned. */
export const RailProductTile = withLatestHandlers(Tile);

const styles = createStyles(() => ({
  tile: { flex: 1, justifyContent: 'space-between' },
  button: { marginTop: -8, marginBottom: 16 },
}));
