import { View } from 'react-native';
import { Stars } from '@/components/product/Stars';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { ReviewFacts } from './ReviewFacts';

interface Props extends ReviewFacts {
  ratings: number;
  /** Number of loaded ratings with a text. */
  reviews: number;
}

/** The average of all ratings, and how many gave how many stars. */
export function ProductRatingsSummary({ average, stars, ratings, reviews, hasMoreReviews }: Props) {
  const { t } = useTranslation();
  const numberOfRatings = t('discovery:numberOfRatings', { count: ratings });
  return (
    <View style={styles.box} testID="ratingsSummary">
      <View style={styles.average}>
        <Text textType="bold" style={styles.figure}>
          {average.toFixed(1)}
        </Text>
        <Stars rating={average} size={16} />
        <Text type="small" isQuiet>
          {hasMoreReviews || reviews === 0
            ? numberOfRatings
            : t('discovery:ratingsAndReviews', {
                ratings: numberOfRatings,
                reviews: t('discovery:numberOfReviews', { count: reviews }),
              })}
        </Text>
      </View>
      <View style={styles.levels}>
        {(stars.some(Boolean) ? [...stars].reverse() : []).map((count, at) => {
          const level = stars.length - at;
          return (
            <ReadAsOne
              key={level}
              role="img"
              aria-label={t('discovery:ratingsWithStars', { count, stars: level })}
              style={styles.level}
            >
              <Text type="small" style={styles.digit}>
                {level}
              </Text>
              <FontIcon font="FontAwesome" name="star" size={11} color={theme.colors.starRatingActive} />
              <View style={styles.track}>
                <View style={[styles.bar, { width: `${(count / ratings) * 100}%` }]} />
              </View>
              <Text type="small" style={styles.count}>
                {count}
              </Text>
            </ReadAsOne>
          );
        })}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
  average: { width: 104, gap: 4, alignItems: 'flex-start' },
  figure: { fontSize: 36, lineHeight: 42 },
  levels: { flex: 1, gap: 4 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  digit: { width: 10, textAlign: 'center' },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.lightGray },
  bar: { height: 6, borderRadius: 3, backgroundColor: colors.starRatingActive },
  count: { minWidth: 24, textAlign: 'right', color: colors.gray },
}));
