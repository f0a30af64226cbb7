import { View } from 'react-native';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { Problem } from './describeFailure';

interface Props {
  problem: Problem;
  onClose: () => void;
}

/** The reason why the order failed. It stays until the shopper closes it or tries again. */
export function PaymentProblem({ problem: { title, description }, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.box} testID="paymentProblem">
      <View style={styles.words}>
        <ErrorText textType="bold">{title}</ErrorText>
        <ErrorText>{description}</ErrorText>
      </View>
      <FontIcon
        name="cancel"
        size={20}
        aria-label={t('common:close')}
        onPress={onClose}
        testID="btnCloseProblem"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  box: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.roseWhite,
    borderStartWidth: 4,
    borderColor: colors.errorRed,
  },
  words: { flex: 1, gap: 2 },
}));
