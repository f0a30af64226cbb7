import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { I18nService } from '@/i18n/I18nService';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

/** Articles of one shipment as small pictures. */
export const ShipmentItems = ({ entries }: { entries: readonly CartLine[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {entries.map(({ entryNumber, productCode, productName, thumbnailImage, quantity, product }) => (
      <View key={`${entryNumber}/${productCode}`}>
        <Image
          uri={thumbnailImage}
          width={56}
          height={72}
          resizeMode="cover"
          aria-label={productName}
          style={styles.picture}
        />
        {product?.isProductNonReturnable && (
          <Text type="smaller" style={styles.note}>
            {I18nService.t('checkOut:notReturnable')}
          </Text>
        )}
        {quantity > 1 && <Text type="small" textType="bold" style={styles.quantity}>{`×${quantity}`}</Text>}
      </View>
    ))}
  </ScrollView>
);

const styles = createStyles(({ colors }) => ({
  row: { gap: 8 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  note: { width: 56, marginTop: 2, color: colors.gray },
  quantity: {
    position: 'absolute',
    end: 4,
    top: 4,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
}));
