import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { askForPush } from '@/platform/PushPermission';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { OnBoardingLogo } from './OnBoardingLogo';
import { OnBoardingPage } from './OnBoardingPage';
import { useFinish } from './useFinish';

const SAMPLES = [
  'onBoarding:notifyConfirmed',
  'onBoarding:notifyOnItsWay',
  'onBoarding:notifyDelivered',
] as const;

/** Invites to allow messages, before the phone itself asks. */
export function PushNotificationOptInScreen() {
  const { t } = useTranslation();
  const { isBusy, finish } = useFinish('notifyMe');
  const sign = Images[`${ConfigHelper.getConceptName()}Subscribe`];
  return (
    <OnBoardingPage
      picture={
        <>
          <OnBoardingLogo style={styles.logo} />
          <Picture
            source={I18nService.select({ ltr: Images.notificationOptinEn, rtl: Images.notificationOptinAr })}
            resizeMode="contain"
            style={styles.picture}
          />
        </>
      }
      title={t('onBoarding:notifyTitle')}
      text={t('onBoarding:notifyText')}
      action={t('onBoarding:notifyMe')}
      onAction={() => finish(askForPush)}
      isBusy={isBusy}
      skip={t('onBoarding:notNow')}
      onSkip={() => finish()}
    >
      <View style={styles.card}>
        {SAMPLES.map((sample, index) => (
          <View key={sample} style={[styles.sample, index > 0 && styles.line]}>
            <Picture source={sign} resizeMode="contain" style={styles.sign} />
            <Text style={styles.text}>{t(sample)}</Text>
          </View>
        ))}
      </View>
    </OnBoardingPage>
  );
}

const styles = createStyles(({ colors, viewport }) => ({
  logo: { width: 124, height: 32, alignSelf: 'center' },
  picture: { width: viewport.width * 0.66, height: 220, alignSelf: 'center' },
  card: {
    marginTop: 24,
    marginHorizontal: 20,
    borderRadius: 12,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.1,
    shadowRadius: 16,
    elevation: 4,
  },
  sample: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 14, minHeight: 48 },
  line: { borderTopWidth: 1, borderColor: colors.lightestGray },
  sign: { width: 24, height: 24 },
  text: { flex: 1, color: colors.gray },
}));
