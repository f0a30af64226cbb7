import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ErrorText } from '@/components/text/ErrorText';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Replaces the payment step while it is unknown whether the order was placed. The shopper may leave. */
export function LateOutcomePage({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.whole} testID="lateOrder">
      <ErrorText type="large" textType="bold" style={styles.centred}>
        {t('checkOut:maybePlaced')}
      </ErrorText>
      <ErrorText style={styles.centred}>{t('checkOut:maybePlacedText')}</ErrorText>
      <Button title={t('checkOut:continueShopping')} onPress={onLeave} testIdButton="btnContinueShopping" />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  whole: { flex: 1, justifyContent: 'center', gap: 16, padding: 32, backgroundColor: colors.white },
  centred: { textAlign: 'center' },
}));
