import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { imageNamed } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { OnBoardingLogo } from './OnBoardingLogo';
import { OnBoardingPage } from './OnBoardingPage';
import { useFinish } from './useFinish';

const REASONS = [
  { text: 'onBoarding:uspDelivery', image: 'delivery' },
  { text: 'onBoarding:uspReturns', image: 'returnImage' },
  { text: 'onBoarding:uspPayment', image: 'product_emi_pw' },
  { text: 'onBoarding:uspHelp', image: 'needHelpNewIcon' },
] as const;

/** Splits "<b>Title</b> - Description". */
const splitReason = (reason: string): string[] => reason.replace('<b>', '').split(/<\/b>[\s-]*/);

/** Reasons to shop here, shown once. */
export function USPWalkThroughScreen() {
  const { t } = useTranslation();
  const { isBusy, finish } = useFinish('uspWalkThrough');
  return (
    <OnBoardingPage
      picture={<OnBoardingLogo style={styles.logo} />}
      title={t('onBoarding:uspTitle')}
      action={t('common:continue')}
      onAction={() => finish()}
      isBusy={isBusy}
    >
      <View style={styles.tiles}>
        {REASONS.map(({ text, image }, index) => {
          const [title, description] = splitReason(t(text));
          return (
            <View key={image} style={styles.tile}>
              <View style={styles.circle}>
                <Picture
                  source={imageNamed(image)}
                  resizeMode="contain"
                  tintColor={theme.colors.brandColor}
                  style={styles.icon}
                  testID={`imgUSP${index}`}
                />
              </View>
              <View style={styles.words}>
                <Text type="medium" textType="bold" testID={`tTitle_${index}`}>
                  {title}
                </Text>
                <Text style={styles.description} testID={`tDescription_${index}`}>
                  {description}
                </Text>
              </View>
            </View>
          );
        })}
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
