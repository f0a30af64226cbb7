import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { TextsWithPrice } from '@/components/product/TextsWithPrice';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { describeVariant } from '@/features/orders/components/OrderItemRow';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<ReturnView, 'items'> {
  onPress: (line: CartLine) => void;
}

/** Returned articles. */
export const ReturnedItems = ({ items, onPress }: Props) => (
  <View style={styles.list}>
    {items.map(({ key, line, price }) => (
      <View key={key} style={styles.row}>
        <Touchable
          onPress={() => onPress(line)}
          aria-label={line.productName}
          testID={`returnedPicture_${line.productId || line.product?.code}`}
        >
          <Image uri={line.thumbnailImage} width={52} height={65} resizeMode="cover" style={styles.picture} />
        </Touchable>
        <TextsWithPrice price={price}>
          <Text>{line.productName}</Text>
          <Text type="small" isQuiet>
            {describeVariant(line)}
          </Text>
        </TextsWithPrice>
      </View>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
}));
