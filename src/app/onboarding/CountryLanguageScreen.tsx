import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { offeredCountries } from '@/features/session/offeredCountries';
import { LanguageUtils } from '@/i18n/LanguageUtils';
import { LocaleService } from '@/i18n/LocaleService';
import type { Locale } from '@/i18n/localeRecord';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { singleFlight } from '@/utils/singleFlight';
import { CountryLanguageSelector } from './CountryLanguageSelector';
import { useStepView } from './useStepView';

/** Saves the choice and restarts the app, because it may need another configuration or root. */
const confirm = singleFlight(async (selection: Locale) => {
  await AnalyticsServiceHelper.trackUserCountry(selection.country);
  await AnalyticsServiceHelper.trackUserLanguage(selection.language);
  await LanguageUtils.chooseLocale(selection);
});

/** The first step of the first launch. */
export function CountryLanguageScreen() {
  useStepView('countryLanguage');
  useEffect(() => {
    endPerformanceTracking(PagePerfBreakPoints.APP_LAUNCH_TO_COUNTRY_SELECTION);
  }, []);
  const [countries] = useState(offeredCountries);
  const [selection, setSelection] = useState<Locale>(() => {
    const { country, language } = LocaleService.current();
    const isOffered = countries.some((offered) => offered.country === country);
    return { country: isOffered ? country : countries[0].country, language };
  });

  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <CountryLanguageSelector
        countries={countries}
        selection={selection}
        onCountryPress={setSelection}
        onSubmitPress={() => confirm(selection)}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    paddingTop: PlatformUtils.isAndroid() ? 4 : 0,
  },
}));
