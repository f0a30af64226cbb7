import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { RowPicture } from './RowPicture';

export interface RowProduct {
  code: string;
  name: string;
  picture: string;
  price: number;
  wasPrice: number;
}

interface Props<Product> {
  title: string;
  description?: string;
  products: readonly Product[];
  onPress: (product: Product) => void;
  onAddPress?: (product: Product) => void;
}

/** Some products side by side, under a common heading. */
export const ProductRow = <Product extends RowProduct>({
  title,
  description,
  products,
  onPress,
  onAddPress,
}: Props<Product>) => (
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
        <View key={product.code} style={styles.tile}>
          <Touchable onPress={() => onPress(product)} testID={`rowProduct_${product.code}`}>
            <RowPicture picture={product.picture} width={WIDTH} />
            <Text type="small" numberOfLines={2} style={styles.name}>
              {product.name}
            </Text>
            <TilePrice price={product.price} wasPrice={product.wasPrice} />
          </Touchable>
          {onAddPress && (
            <Button
              type="ghost"
              size="small"
              title={I18nService.t('discovery:add')}
              aria-label={I18nService.t('discovery:addListed', { product: product.name })}
              onPress={() => onAddPress(product)}
              containerStyle={styles.add}
              testIdButton={`btnAddRowProduct_${product.code}`}
            />
          )}
        </View>
      ))}
    </ScrollView>
  </View>
);

const WIDTH = 132;

const styles = createStyles(({ layout }) => ({
  block: { gap: 8 },
  // The rail uses the screen's full width.
  rail: { marginHorizontal: -layout.screenPadding },
  row: { gap: 12, paddingHorizontal: layout.screenPadding },
  // Aligns the buttons below names of any length.
  tile: { width: WIDTH, justifyContent: 'space-between' },
  name: { marginTop: 6 },
  add: { marginTop: 8 },
}));
