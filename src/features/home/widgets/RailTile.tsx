/*
 * Draws one product of a rail as a pressable tile of fixed width. A single setting, read from
 * ConfigHelper, decides both the height of the frame and the kind of picture asked for, so the two
 * have to change together. The size is exported as a function, so a caller can learn a tile's
 * height without drawing one.
 */
import { memo } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { IAlgoliaImageType } from '@/features/search/services/imageTypes';
import { SearchUtils } from '@/features/search/services/SearchUtils';
import type { CMSProductRail } from '@/models/CMSProductRail';
import { createStyles } from '@/theme/createStyles';

const WIDTH = 144;
/**
 * Height kept below the picture for brand, name and price. A square tile is thus 144 + 100 = 244
 * high and an upright one 204 + 100 = 304. Another line of text needs a larger number here.
 */
const TEXTS = 100;

/** Furniture and appliances are shown in squares, fashion upright. */
export function tileSize() {
  const picture = { width: WIDTH, height: ConfigHelper.getSquareImage() ? WIDTH : 204 };
  return { picture, height: picture.height + TEXTS };
}

/** In the tile's own size, whichever the product came with. */
function pictureOf({ imageUrl }: CMSProductRail): string {
  const { imageSquare, productRails } = IAlgoliaImageType;
  const kind = ConfigHelper.getSquareImage() ? imageSquare : productRails;
  // Everything from the "?" on is dropped first, so "a.jpg?w=90" is passed on as "a.jpg" and its
  // old parameters cannot mix with the chosen kind.
  return SearchUtils.getAlgoliaImageUrl(imageUrl.split('?')[0], kind);
}

interface Props {
  product: CMSProductRail;
  index: number;
  onPress: (product: CMSProductRail, index: number) => void;
}

/** A product of a rail: picture, name and price. */
export const RailTile = memo(function RailTile({ product, index, onPress }: Props) {
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => onPress(product, index)}
      aria-label={product.name}
      testID={`product-${product.objectID}`}
      style={styles.tile}
    >
      <Image uri={pictureOf(product)} resizeMode="cover" {...tileSize().picture} style={styles.picture} />
      <Text type="smaller" style={styles.brand} numberOfLines={1}>
        {product.brand.name}
      </Text>
      <Text type="small" numberOfLines={2} style={styles.name}>
        {product.name}
      </Text>
      <TilePrice price={product.priceValue} wasPrice={product.basePrice?.value ?? 0} />
    </Touchable>
  );
});

const styles = createStyles(({ colors }) => ({
  tile: { width: WIDTH },
  picture: { borderRadius: 8 },
  brand: { color: colors.gray, marginTop: 10 },
  name: { marginTop: 2, marginBottom: 4 },
}));
