import { ScrollView, View } from 'react-native';
import { barLook } from '@/components/toolbar/barLook';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { CountryList } from '../components/CountryList';
import { changeCountry } from './changeCountry';

/** The later change of the country that was chosen at the first launch. */
export function CountrySelectionScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={barLook().ground} />
      <NavToolbar title={t('screenTitle:countrySelection')} displayBackArrow onBackPress={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <CountryList onPress={(country) => changeCountry(country, goBack)} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.snow },
  content: { paddingVertical: 20 },
}));
