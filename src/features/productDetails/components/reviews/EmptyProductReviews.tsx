import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Shown until there is a review. */
export function EmptyProductReviews({ onWriteAReviewPress }: { onWriteAReviewPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <FontIcon name="empty-reviews" size={56} color={theme.colors.silverMist} testID="imgReviews" />
      <Text type="large" style={styles.text} testID="txtBetheFirst">
        {t('discovery:beTheFirstToReview')}
      </Text>
      <Text type="small" style={styles.text} testID="txtLoveTheProduct">
        {t('discovery:firstToReview')}
      </Text>
      <Button
        type="ghost"
        title={t('discovery:writeReview')}
        onPress={onWriteAReviewPress}
        containerStyle={styles.button}
        testIdButton="btnReviewButton"
        testIdTitle="txtReviewButton"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  text: { textAlign: 'center', color: colors.gray },
  button: { alignSelf: 'stretch', marginTop: 8 },
}));
