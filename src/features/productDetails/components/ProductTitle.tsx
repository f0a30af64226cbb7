import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Stars } from './Stars';

interface Props {
  brand: string;
  name: string;
  rating?: number;
  reviewCount?: number;
}

/** Who made it, what it is, and what others think of it. */
export function ProductTitle({ brand, name, rating = 0, reviewCount = 0 }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text textType="bold" numberOfLines={1} style={styles.brand} testID="txtProductBrand">
          {brand}
        </Text>
        {reviewCount > 0 && (
          <View style={styles.rating}>
            <Stars rating={rating} />
            <Text type="small" style={styles.reviews}>
              {t('discovery:numberOfReviews', { count: reviewCount })}
            </Text>
          </View>
        )}
      </View>
      <Text role="heading" aria-level={1} type="large" style={styles.name} testID="txtProductName">
        {name}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 2 },
  name: { color: colors.jaguar },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  brand: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  reviews: { color: colors.gray },
}));
