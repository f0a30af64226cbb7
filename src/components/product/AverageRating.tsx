import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

/** A poor average tells something only once several have rated. */
const FEW = 3;
const POOR = 2;

/** What buyers think of a listed product, as soon as that tells something. */
export function AverageRating({ rating }: { rating: SearchProduct['reviewAvgRating'] }) {
  const { t } = useTranslation();
  const { avgProductRating: average = 0, numberOfReview: count = 0 } = rating ?? {};
  if (average <= 0 || (average <= POOR && count < FEW)) return null;
  const value = average.toFixed(1);
  return (
    <View role="img" aria-label={t('discovery:averageRating', { rating: value })} style={styles.row}>
      <FontIcon font="FontAwesome" name="star" size={13} color={theme.colors.starRatingActive} />
      <Text type="small" testID="avgRatingsText">
        {ConfigHelper.isPLPAvgReviewsEnabled() && count > 0 ? `${value} (${count})` : value}
      </Text>
    </View>
  );
}

const styles = createStyles(() => ({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } }));
