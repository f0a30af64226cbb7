import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** While nobody knows whether the order stands, the only way on is to ask again. */
export function LostOrder({ onAskAgain }: { onAskAgain: () => void }) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={styles.screen} testID="lostOrder">
      <Text type="large" textType="bold" style={styles.centred}>
        {t('checkOut:maybePlaced')}
      </Text>
      <Text style={styles.centred}>{t('checkOut:maybePlacedText')}</Text>
      <Button title={t('checkOut:checkAgain')} onPress={onAskAgain} testIdButton="btnCheckAgain" />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 16, padding: 32, backgroundColor: colors.white },
  centred: { textAlign: 'center' },
}));
