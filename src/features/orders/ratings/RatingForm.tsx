/*
 * Draws a rating that is held elsewhere: the form has no state of its own, shows what the rating
 * object contains and hands each input back to it. It grows step by step, from the score to the
 * reasons for it, then to finer reasons, a comment and the button. Once the state is "done", a
 * page of thanks replaces it all.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { TextField } from '@/components/form/TextField';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ReasonChips } from './ReasonChips';
import { ScoreScale } from './ScoreScale';
import type { RatingInProgress } from './useDeliveryRating';

interface Props {
  /**
   * Comes from useDeliveryRating. Its state decides between the form, the busy button, the error
   * text and the thanks.
   */
  rating: RatingInProgress;
  /**
   * Called only from the button on the page of thanks, not when the rating is sent.
   */
  onDone: () => void;
}

function Thanks({ onDone }: Pick<Props, 'onDone'>) {
  const { t } = useTranslation();
  return (
    <View style={styles.thanks} testID="ratingThanks">
      <FontIcon name="tick" size={42} color={theme.colors.emerald} />
      <Text role="heading" type="large" textType="bold" style={styles.centred}>
        {t('checkOut:npsThankYouForHelpingUs')}
      </Text>
      <Button
        title={t('checkOut:continueShopping')}
        textType="bold"
        onPress={onDone}
        containerStyle={styles.wide}
        testIdButton="btnKeepShopping"
      />
    </View>
  );
}

/** Asks for a score, its reason and a comment. */
export function RatingForm({ rating, onDone }: Props) {
  const { t } = useTranslation();
  // No profile and no first name both give an empty string, which selects the greetings without a
  // name below.
  const name = useSelector(UserSelector.getUserProfile)?.firstName ?? '';
  const { score, isScored, state, range, category, subCategory, comment } = rating;
  // Stays below the hooks, because React needs the same hooks in the same order at each render,
  // also in the one that switches to the thanks.
  if (state === 'done') return <Thanks onDone={onDone} />;

  // Four texts: thanks after a score and a request before it, each with or without the name.
  const greeting = isScored
    ? name
      ? t('checkOut:npsThankYouForRating', { name })
      : t('checkOut:npsThankYou')
    : name
      ? t('checkOut:npsPleaseHelpUs_ToServeUsBetter', { name })
      : t('checkOut:npsPleaseHelpUs');
  // A pressed score goes straight to sendScore, with no button between. Reasons appear when the
  // score's range has some, and the comment and the button only once a category is chosen. The
  // finer reasons are skipped for a category without any, and the button doesn't wait for one.
  // After a failure the form stays as it was with an error above the button, so the shopper can
  // submit again.
  return (
    <View style={styles.form} testID="ratingForm">
      <View style={styles.head}>
        <Text style={styles.centred} testID="lblRatingGreeting">
          {greeting}
        </Text>
        <Text role="heading" type="large" textType="bold" style={styles.centred}>
          {t('checkOut:npsHowSatisfied')}
        </Text>
      </View>
      <ScoreScale selected={score} onPress={rating.sendScore} />
      {range && range.categories.length > 0 && (
        <ReasonChips
          title={range.heading}
          reasons={range.categories}
          selected={category}
          onPress={rating.chooseCategory}
        />
      )}
      {category && category.subCategories.length > 0 && (
        <ReasonChips
          title={t('checkOut:npsWhatCanWeImproveAbout').replace('CATEGORYNAME', category.name)}
          reasons={category.subCategories}
          selected={subCategory}
          onPress={rating.chooseSubCategory}
        />
      )}
      {category && (
        <TextField
          value={comment}
          onValueChange={rating.setComment}
          placeholder={t('checkOut:npsWouldYouLikeToTellUs')}
          aria-label={t('checkOut:npsWouldYouLikeToTellUs')}
          hideFloatingLabel
          multiline
          numberOfLines={4}
          maxLength={1000}
          style={styles.comment}
          testID="txtRatingComment"
        />
      )}
      {state === 'failed' && <ErrorText style={styles.failure}>{t('myAccount:ratingFailed')}</ErrorText>}
      {category && (
        <Button
          title={t('checkOut:npsSubmit')}
          textType="bold"
          isBusy={state === 'sending'}
          onPress={rating.submit}
          testIdButton="btnSendRating"
        />
      )}
    </View>
  );
}

/**
 * Shared by the form and the page of thanks.
 */
const styles = createStyles(({ colors, layout }) => ({
  form: { gap: 24, padding: layout.screenPadding },
  head: { gap: 8 },
  centred: { textAlign: 'center' },
  comment: { height: 104, textAlignVertical: 'top', paddingTop: 12 },
  failure: { color: colors.errorRed },
  thanks: { alignItems: 'center', gap: 20, paddingVertical: 64, paddingHorizontal: layout.screenPadding },
  wide: { alignSelf: 'stretch' },
}));
