import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Invitation to join, for guests. */
export function LoyaltyGuestJoinSection() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <View style={styles.card}>
      <Picture source={Images.ovantiNewLogo} resizeMode="contain" style={styles.logo} />
      <Text role="heading" type="large" textType="bold" style={styles.middle}>
        {t('myAccount:earnRewardPointsEveryTime')}
      </Text>
      <Text isQuiet style={styles.middle}>
        {t('myAccount:becomeOvantiDetail')}
      </Text>
      <Button
        title={t('myAccount:joinOvanti')}
        onPress={() => navigateToLoyaltyScreen(navigation)}
        containerStyle={styles.wide}
        testIdButton="btnJoinOvanti"
      />
      <Button
        type="link"
        title={t('myAccount:learnMore')}
        onPress={() => navigation.navigate('loyaltyStack', { screen: 'aboutLoyalty' })}
        testIdButton="btnLearnMore"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { alignItems: 'center', gap: 12, padding: 20, borderRadius: 12, backgroundColor: colors.white },
  logo: { width: 60, height: 60 },
  middle: { textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
}));
