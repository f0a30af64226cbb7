import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { closeCheckout } from '@/features/shipping/closeCheckout';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

/** Replaces the payment step while it is unknown whether the order was placed. The shopper may leave. */
export function LateOrder() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  function leave(): void {
    closeCheckout(navigation);
    navigation.navigate('homeStack', { screen: 'home' });
  }

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={leave} />
      <NavToolbar title={t('checkOut:paymentTitle')} displayBackArrow onBackPress={leave} />
      <View role="alert" style={styles.content} testID="lateOrder">
        <Text type="large" textType="bold" style={styles.centred}>
          {t('checkOut:maybePlaced')}
        </Text>
        <Text style={styles.centred}>{t('checkOut:maybePlacedText')}</Text>
        <Button title={t('checkOut:continueShopping')} onPress={leave} testIdButton="btnContinueShopping" />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, justifyContent: 'center', gap: 16, padding: 32 },
  centred: { textAlign: 'center' },
}));
