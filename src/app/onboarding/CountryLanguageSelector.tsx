import { Animated, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { OfferedCountry } from '@/features/session/offeredCountries';
import { I18nService } from '@/i18n/I18nService';
import type { Locale } from '@/i18n/localeRecord';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { CountryLanguageRow } from './CountryLanguageRow';
import { useEntrance } from './useEntrance';

interface Props {
  countries: OfferedCountry[];
  selection: Locale;
  onCountryPress: (selection: Locale) => void;
  onSubmitPress: () => void;
}

// The language is not chosen yet, so the texts appear in both.
const SUBMIT_TITLE = { en: 'Continue', ar: 'متابعة' };

function welcome() {
  const { en, ar } = CONCEPT_NAMES[ConfigHelper.getConceptName()];
  return {
    en: `Welcome to ${en}!\nWhere would you like to shop?`,
    ar: `أهلًا بك في ${ar}! من أي دولة تودّ التسوّق؟`,
  };
}

const interpolate = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** The shop's welcome in two languages, above the countries to choose from. */
export function CountryLanguageSelector({ countries, selection, onCountryPress, onSubmitPress }: Props) {
  const { rise, shrink, fade, content } = useEntrance();
  const { width, height } = theme.viewport;
  const message = welcome();

  return (
    <>
      <Animated.View
        style={[styles.logos, { transform: [{ translateY: interpolate(rise, height / 2.3, 0) }] }]}
      >
        {Images.splashImageAr !== Images.splashImage && (
          <Animated.Image
            source={Images.splashImageAr}
            resizeMode="contain"
            style={{
              width: interpolate(fade, 240, 0),
              height: interpolate(fade, 80, 0),
              opacity: interpolate(fade, 1, 0),
            }}
            testID="iLogoAr"
          />
        )}
        <Animated.Image
          source={Images.splashImage}
          resizeMode="contain"
          style={{ width: interpolate(shrink, 250, 124), height: interpolate(shrink, 80, 32) }}
          testID="iLogo_en"
        />
      </Animated.View>
      <Animated.View
        style={[
          styles.content,
          { transform: [{ translateX: interpolate(content, I18nService.isRTL ? -width : width, 0) }] },
        ]}
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
          <Text type="custom" accessibilityLanguage="ar" style={styles.messageAr} testID="tMessageAr">
            {message.ar}
          </Text>
          <Text type="custom" accessibilityLanguage="en" style={styles.messageEn} testID="tMessageEn">
            {message.en}
          </Text>
          <View style={styles.titles}>
            <Text type="custom" accessibilityLanguage="en" style={styles.titleEn} testID="tTitleEn">
              English
            </Text>
            <Text type="custom" accessibilityLanguage="ar" style={styles.titleAr} testID="tTitleAr">
              العربية
            </Text>
          </View>
          <ChoiceGroup role="radiogroup">
            {countries.map((offered, index) => (
              <View key={offered.country} testID={`CountryRow${index}`}>
                <CountryLanguageRow
                  index={index}
                  offered={offered}
                  selection={selection}
                  onPress={onCountryPress}
                />
              </View>
            ))}
          </ChoiceGroup>
        </ScrollView>
        <Button
          title={SUBMIT_TITLE[selection.language]}
          titleStyle={selection.language === 'ar' ? styles.submitAr : styles.submitEn}
          onPress={onSubmitPress}
          containerStyle={styles.button}
          testIdButton="btnContinue"
          testIdTitle="ttlContinue"
        />
      </Animated.View>
    </>
  );
}

const styles = createStyles(({ colors, font, layout }) => {
  const english = { fontFamily: font.fontFamilies.english.regular };
  const arabic = { fontFamily: font.fontFamilies.arabic.regular, lineHeight: 24 };
  return {
    logos: { height: PlatformUtils.isIOS() ? 44 : 48, alignItems: 'center', justifyContent: 'center' },
    content: { flex: 1, alignSelf: 'stretch' },
    scrolled: { paddingBottom: 16 },
    messageAr: { ...arabic, fontSize: 14, textAlign: 'center', paddingTop: 28, paddingHorizontal: 24 },
    messageEn: {
      ...english,
      fontSize: 16,
      textAlign: 'center',
      color: colors.jaguar,
      paddingHorizontal: 24,
      marginTop: 4,
      marginBottom: 28,
    },
    titles: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 24,
      paddingBottom: 8,
    },
    titleEn: { ...english, fontSize: 14, color: colors.gray },
    titleAr: { ...arabic, fontSize: 14, color: colors.gray },
    submitEn: { fontFamily: font.fontFamilies.english.bold },
    submitAr: { fontFamily: font.fontFamilies.arabic.bold },
    button: {
      height: 48,
      marginBottom: 20,
      marginHorizontal: layout.screenPadding,
      borderRadius: 2,
      backgroundColor: colors.jaguar,
    },
  };
});
