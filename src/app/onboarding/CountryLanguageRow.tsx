import { View } from 'react-native';
import type { OfferedCountry } from '@/features/session/offeredCountries';
import type { Locale } from '@/i18n/localeRecord';
import { createStyles } from '@/theme/createStyles';
import { CountryFlagButton } from './CountryFlagButton';

const HALVES = [
  { language: 'en', testID: 'CLWIEnglish' },
  { language: 'ar', testID: 'CLWIArabic' },
] as const;

interface Props {
  index: number;
  offered: OfferedCountry;
  selection: Locale;
  onPress: (selection: Locale) => void;
}

/** A country in English and in Arabic. */
export const CountryLanguageRow = ({ index, offered, selection, onPress }: Props) => (
  <View style={styles.row}>
    {HALVES.map(({ language, testID }) => (
      <View key={language} style={[styles.half, styles[language]]} testID={`${testID}_${index}`}>
        <CountryFlagButton
          index={index}
          source={offered.logo}
          text={offered[language]}
          prefix={language}
          isChosen={selection.country === offered.country && selection.language === language}
          onPress={() => onPress({ country: offered.country, language })}
        />
      </View>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, borderBottomWidth: 1, borderColor: colors.lightGray, paddingVertical: 6 },
  en: { marginStart: 10 },
  ar: { marginEnd: 10 },
}));
