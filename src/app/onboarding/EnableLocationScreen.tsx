import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { checkLocation } from '@/platform/Position';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { FactRow } from './FactRow';
import { OnBoardingPage } from './OnBoardingPage';
import { saveFoundArea } from './saveFoundArea';
import { useFinish } from './useFinish';

const saveSkip = (): Promise<void> => LocalStorage.set(LocalStorageKeys.ONBOARDING_LOCATION_SKIP, true);

/** Reports whether the shopper shares the position. */
function reportAnswer(isShared: boolean): void {
  report('enable_location', isShared ? 'allow_clicked' : 'deny_clicked', 'clicked');
  AnalyticsServiceHelper.setCustomDimension({
    key: 'location_shared',
    value: isShared ? 'yes' : 'no',
  });
}

/**
 * True on an iPhone that was never asked. There the phone's own prompt is the only way to refuse: the App Store
 * allows no earlier one.
 */
function useIsFirstPrompt(): boolean {
  const [isFirst, setFirst] = useState(PlatformUtils.isIOS());
  useEffect(() => {
    if (PlatformUtils.isIOS()) checkLocation().then((permission) => setFirst(permission === 'denied'));
  }, []);
  return isFirst;
}

/** A pin on a map that fades into the page. */
const MapPin = () => (
  <View style={styles.map}>
    <Picture source={Images.maps_bg} style={styles.streets} />
    <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={StyleSheet.absoluteFill} />
    <View style={styles.pin}>
      <Picture
        source={Images.enabledPinLocation}
        resizeMode="contain"
        tintColor={theme.colors.brandColor}
        style={styles.sign}
      />
      <View style={styles.dot} />
    </View>
  </View>
);

/** Offers to find out where the shopper is. */
export function EnableLocationScreen() {
  const { t } = useTranslation();
  const { isBusy, finish } = useFinish('enableLocation');
  const isFirstPrompt = useIsFirstPrompt();
  // Only the phone's own question decides.
  const share = () =>
    finish(async () => {
      await saveFoundArea();
      reportAnswer((await checkLocation()) === 'granted');
    });
  const skip = () => {
    reportAnswer(false);
    finish(saveSkip);
  };
  return (
    <OnBoardingPage
      hero={<MapPin />}
      title={t('onBoarding:locationTitle')}
      text={t('onBoarding:locationText')}
      action={t(isFirstPrompt ? 'common:continue' : 'onBoarding:shareLocation')}
      onAction={share}
      isBusy={isBusy}
      skip={isFirstPrompt ? undefined : t('onBoarding:notNow')}
      onSkip={skip}
    >
      <View style={styles.facts}>
        <FactRow icon={Images.delivery} text={t('onBoarding:locationDelivery')} />
        <FactRow icon={Images.storeImage} text={t('onBoarding:locationStores')} />
        <FactRow icon={Images.uspContainer} text={t('onBoarding:locationOffers')} />
      </View>
      <Text textType="bold" style={styles.note}>
        {t('onBoarding:locationNote')}
      </Text>
    </OnBoardingPage>
  );
}

const styles = createStyles(({ colors }) => ({
  map: { height: 240, alignItems: 'center', justifyContent: 'center' },
  streets: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  pin: {
    width: 74,
    height: 74,
    borderRadius: 37,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.14,
    shadowRadius: 16,
    elevation: 6,
  },
  sign: { width: 34, height: 38 },
  dot: {
    position: 'absolute',
    top: 4,
    end: 4,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.green,
  },
  facts: { marginTop: 20 },
  note: { textAlign: 'center', color: colors.jaguar, marginTop: 12, marginHorizontal: 32 },
}));
