import { useMemo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images, imageNamed } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { OnBoardingPage } from './OnBoardingPage';
import { USPData } from './USPData';
import { useFinish } from './useFinish';

const makeReasons = (): USPData[] => [
  new USPData(I18nService.t('onBoarding:uspDelivery'), 'delivery'),
  new USPData(I18nService.t('onBoarding:uspReturns'), 'returnImage'),
  new USPData(I18nService.t('onBoarding:uspPayment'), 'product_emi_pw'),
  new USPData(I18nService.t('onBoarding:uspHelp'), 'needHelpNewIcon'),
];

/** No hyphen is needed when the two parts have their own lines. */
const removeHyphen = (text: string): string => text.replace(/^[\s-]+/, '');

/** Reasons to shop here, shown once. */
export function USPWalkThroughScreen() {
  const { t } = useTranslation();
  const { isBusy, finish } = useFinish('uspWalkThrough');
  const messages = useMemo(makeReasons, []);
  return (
    <OnBoardingPage
      picture={
        <Picture
          source={I18nService.select({ ltr: Images.logo, rtl: Images.logoAr })}
          resizeMode="contain"
          style={styles.logo}
        />
      }
      title={t('onBoarding:uspTitle')}
      action={t('common:continue')}
      onAction={() => finish()}
      isBusy={isBusy}
    >
      <View style={styles.tiles}>
        {messages.map(({ title, displayMessage, image }, index) => (
          <View key={image} style={styles.tile}>
            <View style={styles.circle}>
              <Picture
                source={imageNamed(image)}
                resizeMode="contain"
                tintColor={theme.colors.brandColor}
                style={styles.icon}
              />
            </View>
            <View style={styles.words}>
              <Text type="medium" textType="bold" testID={`tTitle_${index}`}>
                {title}
              </Text>
              <Text style={styles.description} testID={`tDescription_${index}`}>
                {removeHyphen(displayMessage)}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </OnBoardingPage>
  );
}

const styles = createStyles(({ colors }) => ({
  logo: { width: 140, height: 40, alignSelf: 'center' },
  tiles: { marginTop: 20, paddingHorizontal: 20 },
  tile: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandTint,
  },
  icon: { width: 28, height: 28 },
  words: { flex: 1, gap: 4, marginStart: 16 },
  description: { color: colors.slateGray },
}));
