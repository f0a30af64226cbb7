import { ScrollView, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

export interface RowProduct {
  code: string;
  name: string;
  picture: string;
  price: number;
  wasPrice: number;
}

interface Props {
  title: string;
  description?: string;
  products: readonly RowProduct[];
  onPress: (product: RowProduct) => void;
}

/** A few products side by side, under what they have in common. */
export const ProductRow = ({ title, description, products, onPress }: Props) => (
  <View style={styles.block}>
    <Text role="heading" textType="bold" type="medium">
      {title}
    </Text>
    {Boolean(description) && <Text type="small">{description}</Text>}
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.rail}
      contentContainerStyle={styles.row}
    >
      {products.map((product) => (
        <Touchable
          key={product.code}
          onPress={() => onPress(product)}
          style={styles.tile}
          testID={`rowProduct_${product.code}`}
        >
          <Picture source={product.picture} resizeMode="cover" style={styles.picture} />
          <Text type="small" numberOfLines={2} style={styles.name}>
            {product.name}
          </Text>
          <TilePrice price={product.price} wasPrice={product.wasPrice} />
        </Touchable>
      ))}
    </ScrollView>
  </View>
);

const WIDTH = 132;

const styles = createStyles(({ colors, layout }) => ({
  block: { gap: 8 },
  // From edge to edge of the screen.
  rail: { marginHorizontal: -layout.screenPadding },
  row: { gap: 12, paddingHorizontal: layout.screenPadding },
  tile: { width: WIDTH },
  picture: { width: WIDTH, height: WIDTH * 1.35, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  name: { minHeight: 36, marginTop: 6 },
}));
