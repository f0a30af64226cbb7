import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { Stars } from '@/components/product/Stars';
import { Text } from '@/components/text/Text';
import type { OwnReview } from '@/features/account/models/OwnReview';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { DateUtil } from '@/utils/DateUtil';

interface Props {
  review: OwnReview;
  onProductPress: () => void;
  onDeletePress: () => void;
}

const STATES = {
  PENDING: ['myAccount:reviewPending', 'yellowOrange'],
  APPROVED: ['myAccount:reviewApproved', 'darkSeaFoamGreen'],
} as const;
const REFUSED = ['myAccount:reviewRefused', 'tomato'] as const;

/** The shopper's review of a product, with its status. */
export function ReviewTile({ review, onProductPress, onDeletePress }: Props) {
  const { t } = useTranslation();
  const [words, color] = STATES[review.status.toUpperCase() as keyof typeof STATES] ?? REFUSED;
  // A review without a status may have any.
  const status = review.status && t(words);
  return (
    <View style={styles.card} testID={`review_${review.id}`}>
      <Touchable onPress={onProductPress} testID={`btnProduct_${review.id}`}>
        <Text textType="bold">{review.productName}</Text>
      </Touchable>
      <View style={styles.row}>
        <Stars rating={review.rating} />
        <Text type="small" isQuiet>
          {DateUtil.dayMonthYear(review.date)}
        </Text>
      </View>
      {review.headline !== '' && <Text textType="medium">{review.headline}</Text>}
      <Text>{review.comment}</Text>
      <View style={styles.row}>
        <Text type="small" textType="bold" style={{ color: legible(theme.colors[color]) }}>
          {status}
        </Text>
        <Button
          type="link"
          size="small"
          textType="bold"
          title={t('common:delete')}
          aria-label={`${t('common:delete')}, ${review.productName}`}
          onPress={onDeletePress}
          testIdButton={`btnDelete_${review.id}`}
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
}));
