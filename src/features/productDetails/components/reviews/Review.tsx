/*
 * Draws one review: stars and headline, a quiet line with name and date, then the text. The vote
 * row sits inside the branch for the text, so it needs both a comment and `onVote`. A press hands
 * the review's id and the chosen side to the caller and stores nothing here, so a thumb changes
 * its look only when a new `review` comes in.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Stars } from '@/components/product/Stars';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import type { ProductReview } from '@/models/ProductDetail';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  review: ProductReview;
  /** Left out where votes are not counted. */
  onVote?: (id: string, isUseful: boolean) => void;
}

/**
 * The order here is the order on screen. `as const` keeps the icon names and text keys as literal
 * types, so that they can index `Images` and be checked when passed on.
 */
const THUMBS = [
  {
    isUseful: true,
    icon: 'thumbsUp',
    active: 'thumbsUpActive',
    label: 'discovery:reviewUseful',
    testID: 'btnReviewLike',
  },
  {
    isUseful: false,
    icon: 'thumbsDown',
    active: 'thumbsDownActive',
    label: 'discovery:reviewNotUseful',
    testID: 'btnReviewDislike',
  },
] as const;

/** A review, with buttons to vote on it. */
export function Review({ review, onVote }: Props) {
  const { t } = useTranslation();
  const { id, headline, rating, principalName, displayDate, comment, didFindUseful, didNotFindUseful } =
    review;
  // `useful` has no default on purpose of the check below: with a total of 3 and no useful count
  // the plain question is asked, while 0 of 3 still shows the numbers.
  const { reviewUsefulCount: useful, reviewTotalCount: total = 0, didRespond = false } = review;
  // A missing flag counts as not pressed. The icon and `aria-pressed` both ask this, so what is
  // seen and what is read out agree.
  const isVoted = (isUseful: boolean) => Boolean(isUseful ? didFindUseful : didNotFindUseful);
  return (
    <View style={styles.review} testID={`review_${id}`}>
      <View style={styles.head}>
        <Stars rating={rating} />
        <Text textType="bold" style={styles.headline} testID="productReviewTitle">
          {headline}
        </Text>
      </View>
      <Text type="small" isQuiet>
        {wordList([principalName, displayDate])}
      </Text>
      {Boolean(comment) && (
        <>
          <Text>{comment}</Text>
          {onVote && (
            <View style={styles.votes}>
              <Text type="small" numberOfLines={2} style={styles.visitors}>
                {total > 0 && useful !== undefined
                  ? t('discovery:reviewVisitors', { useful, total })
                  : t('discovery:wasReviewUseful')}
              </Text>
              {THUMBS.map(({ isUseful, icon, active, label, testID }) => (
                <Touchable
                  key={testID}
                  disabled={didRespond}
                  aria-label={t(label)}
                  aria-pressed={isVoted(isUseful)}
                  onPress={() => onVote(id, isUseful)}
                  style={styles.thumb}
                  testID={testID}
                >
                  <Picture
                    source={Images[isVoted(isUseful) ? active : icon]}
                    resizeMode="contain"
                    style={styles.icon}
                  />
                </Touchable>
              ))}
            </View>
          )}
        </>
      )}
    </View>
  );
}

/**
 * A thumb of 44 around an icon of 20 leaves 12 on each side that can be pressed too.
 */
const styles = createStyles(({ colors }) => ({
  review: { gap: 6, paddingVertical: 14, borderTopWidth: 1, borderColor: colors.lightGray },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  headline: { flex: 1 },
  votes: { flexDirection: 'row', alignItems: 'center' },
  visitors: { flex: 1, color: colors.gray },
  thumb: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
}));
