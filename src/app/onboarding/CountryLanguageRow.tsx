import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { Picture } from '@/theme/images/Picture';
import { CountryFlagButton } from './CountryFlagButton';
import type { Selection } from './Selection';

interface Props {
  index: number;
  country: Selection['country'];
  logo: Picture;
  textLeft: string;
  textRight: string;
  /** True for the half that is chosen. */
  borderLeft: boolean;
  borderRight: boolean;
  onPress: (selection: Selection) => void;
}

/** A country in English and in Arabic. */
export function CountryLanguageRow({ index, country, logo, ...halves }: Props) {
  const { textLeft, textRight, borderLeft, borderRight, onPress } = halves;
  return (
    <View style={styles.row}>
      <View style={[styles.half, styles.start]} testID={`CLWIEnglish_${index}`}>
        <CountryFlagButton
          index={index}
          source={logo}
          text={textLeft}
          prefix="en"
          direction="row"
          border={borderLeft}
          onPress={() => onPress({ country, language: 'en' })}
        />
      </View>
      <View style={[styles.half, styles.end]} testID={`CLWIArabic_${index}`}>
        <CountryFlagButton
          index={index}
          source={logo}
          text={textRight}
          prefix="ar"
          direction="row-reverse"
          border={borderRight}
          onPress={() => onPress({ country, language: 'ar' })}
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, borderBottomWidth: 1, borderColor: colors.lightGray, paddingVertical: 6 },
  start: { marginStart: 10 },
  end: { marginEnd: 10 },
}));
