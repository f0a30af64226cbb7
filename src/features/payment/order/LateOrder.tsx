import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Replaces the payment step while it is unknown whether the order was placed. The shopper may leave. */
export function LateOrder({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={styles.whole} testID="lateOrder">
      <Text type="large" textType="bold" style={styles.centred}>
        {t('checkOut:maybePlaced')}
      </Text>
      <Text style={styles.centred}>{t('checkOut:maybePlacedText')}</Text>
      <Button title={t('checkOut:continueShopping')} onPress={onLeave} testIdButton="btnContinueShopping" />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  whole: { flex: 1, justifyContent: 'center', gap: 16, padding: 32, backgroundColor: colors.white },
  centred: { textAlign: 'center' },
}));
