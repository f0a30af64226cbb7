import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { TextsWithPrice } from '@/components/product/TextsWithPrice';
import { Text } from '@/components/text/Text';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { factLine } from '@/i18n/wordList';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<ReturnView, 'items'> {
  onPress: (item: ReturnView['items'][number]) => void;
}

/** Returned articles. */
export const ReturnedItems = ({ items, onPress }: Props) => (
  <View style={styles.list}>
    {items.map((item) => (
      <View key={item.key} style={styles.row}>
        <Touchable
          disabled={!item.code}
          onPress={() => onPress(item)}
          aria-label={item.name}
          testID={`returnedPicture_${item.code}`}
        >
          <Image uri={item.picture} width={52} height={65} resizeMode="cover" style={styles.picture} />
        </Touchable>
        <TextsWithPrice price={item.price}>
          <Text>{item.name}</Text>
          <Text type="small" isQuiet>
            {factLine([item.colour, item.size, item.quantity > 1 && `×${item.quantity}`])}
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
