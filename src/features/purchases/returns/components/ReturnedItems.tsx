import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { createStyles } from '@/theme/createStyles';

/** What is on its way back. */
export const ReturnedItems = ({ items }: Pick<ReturnView, 'items'>) => (
  <View style={styles.list}>
    {items.map(({ key, name, picture, colour, size, quantity, price }) => (
      <View key={key} style={styles.row}>
        <Image uri={picture} width={52} height={65} resizeMode="cover" style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={2}>{name}</Text>
          <Text type="small" style={styles.quiet}>
            {[colour, size, quantity > 1 && `×${quantity}`].filter(Boolean).join(' · ')}
          </Text>
        </View>
        <Text textType="bold">{price}</Text>
      </View>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  words: { flex: 1, gap: 3 },
  quiet: { color: colors.gray },
}));
