import { Touchable } from '@/components/button/Touchable';
import { Stars } from '@/components/product/Stars';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  rating: number;
  /** Number of ratings. */
  count: number;
  onProductRatingPress: () => void;
  /** Without ratings, invites the shopper to be the first. */
  onBeTheFirstToReviewPress?: () => void;
}

/** The rating in one line. A press scrolls to the reviews. */
export function ProductRating({ rating, count, onProductRatingPress, onBeTheFirstToReviewPress }: Props) {
  const { t } = useTranslation();
  if (rating > 0 && count > 0) {
    return (
      <Touchable onPress={onProductRatingPress} hitSlop={12} style={styles.row} testID="IRating">
        <Stars rating={rating} />
        <Text type="small" isQuiet testID="lblReviews">
          {t('discovery:numberOfRatings', { count })}
        </Text>
      </Touchable>
    );
  }
  return onBeTheFirstToReviewPress ? (
    <LinkText type="small" style={styles.link} onPress={onBeTheFirstToReviewPress} testID="lblReviews">
      {t('discovery:beTheFirstToReview')}
    </LinkText>
  ) : null;
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { textDecorationLine: 'underline' },
}));
