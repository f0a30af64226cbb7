import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductReview } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { EmptyProductReviews } from './EmptyProductReviews';
import { ProductRatingsSummary } from './ProductRatingsSummary';
import { Review } from './Review';
import type { ReviewFacts } from './ReviewFacts';

/** Number of reviews that each press adds. */
const STEP = 5;

interface Props {
  facts: ReviewFacts;
  reviews: readonly ProductReview[];
  onWriteAReviewPress: () => void;
  onVote?: (id: string, isUseful: boolean) => void;
}

/** Reviews of a product: first the latest one, and more on request. */
export function ProductReviewsSection({ facts, reviews, onWriteAReviewPress, onVote }: Props) {
  const { t } = useTranslation();
  const [count, setCount] = useState(1);
  const { average, ratings } = facts;
  const isEmpty = ratings === 0 && reviews.length === 0;
  const isAll = count >= reviews.length;
  const toggle = isAll ? 'discovery:hideReviews' : 'discovery:showMoreReviews';
  return (
    <View style={styles.block} testID="productReviews">
      <View style={styles.header}>
        <Text role="heading" textType="bold" type="medium" style={styles.heading} testID="txtReviewsHeading">
          {t('discovery:ProductReviews')}
        </Text>
        {!isEmpty && (
          <LinkText onPress={onWriteAReviewPress} style={styles.link} testID="btnReviewLinkButton">
            <Text testID="txtReviewLinkButton">{t('discovery:writeReview')}</Text>
          </LinkText>
        )}
      </View>
      {isEmpty ? (
        <EmptyProductReviews onWriteAReviewPress={onWriteAReviewPress} />
      ) : (
        <>
          {average > 0 && ratings ? (
            <ProductRatingsSummary {...facts} ratings={ratings} reviews={reviews.length} />
          ) : null}
          <View>
            {reviews.slice(0, count).map((review) => (
              <Review key={review.id} review={review} onVote={onVote} />
            ))}
          </View>
          {reviews.length > 1 && (
            <Touchable
              onPress={() => setCount(isAll ? 1 : Math.min(reviews.length, count + STEP))}
              aria-expanded={isAll}
              style={styles.toggle}
              testID="btnToggleReviews"
            >
              <Text textType="bold" testID="txtToggleReviews">
                {t(toggle)}
              </Text>
              <FontIcon
                font="FontAwesome"
                name={isAll ? 'angle-up' : 'angle-down'}
                size={16}
                color={theme.colors.jaguar}
              />
            </Touchable>
          )}
        </>
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  block: { gap: 12 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 44,
  },
  heading: { flexGrow: 1, flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
  },
}));
