/*
 * Draws one product as a bare picture, a third of the window wide, and hands the product and its
 * index to the press handlers. Because the handlers get both, a grid can pass the same functions
 * to every tile, which lets memo skip tiles whose props are unchanged.
 */
import { memo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import type { TileShape } from '@/components/product/tileSize';
import type { SearchProduct } from '@/models/SearchProduct';
import { confirmLongPress } from '@/platform/confirmLongPress';
import { Picture } from '@/platform/Picture';
import { theme } from '@/theme/theme';

export const PICTURE_GAP = 2;

interface Props {
  product: SearchProduct;
  /**
   * Position in the whole list, not in the row: ProductGrid adds the start of the row to it.
   */
  index: number;
  shape: TileShape;
  onPress: (product: SearchProduct, index: number) => void;
  onLongPress?: (product: SearchProduct, index: number) => void;
}

/** A product in a listing that shows pictures only. */
export const PictureTile = memo(function PictureTile({ product, index, shape, onPress, onLongPress }: Props) {
  // Three tiles and two gaps fill the window, so this must agree with the three columns in
  // ProductGrid. A window of 390 gives (390 - 4) / 3, about 128.7.
  const width = (useWindowDimensions().width - 2 * PICTURE_GAP) / 3;
  return (
    <Touchable
      activeOpacity={1}
      onPress={() => onPress(product, index)}
      onLongPress={
        onLongPress &&
        (() => {
          confirmLongPress();
          onLongPress(product, index);
        })
      }
      aria-label={product.name}
      testID={`product-item-${product.id}`}
    >
      <Picture
        source={product[shape.picture] || product.imagePortrait || product.imageSquare}
        style={{ width, height: Math.round(width * shape.ratio), backgroundColor: theme.colors.whiteSmoke }}
      />
    </Touchable>
  );
});
