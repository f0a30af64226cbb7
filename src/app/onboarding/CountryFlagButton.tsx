import { Pressable, type PressableProps, View } from 'react-native';
import { ImageRound } from '@/components/image/ImageRound';
import { Text } from '@/components/text/Text';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import type { Picture } from '@/theme/images/Picture';
import { theme } from '@/theme/theme';

interface Props extends Pick<PressableProps, 'onPress'> {
  index: number;
  source: Picture;
  text: string;
  /** The language that the name is written in, and that a press chooses. */
  prefix: 'en' | 'ar';
  isChosen: boolean;
}

/** A country by its flag and its name in one language. */
export function CountryFlagButton({ index, source, text, prefix, isChosen, onPress }: Props) {
  const id = `${prefix}_${index}`;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={text}
      accessibilityLanguage={prefix}
      onPress={onPress}
      testID={`twfButton_${id}`}
    >
      <View
        style={[styles.button, Drawing.softly, prefix === 'ar' && styles.mirrored, isChosen && styles.chosen]}
      >
        <ImageRound
          source={source}
          size={Math.round(theme.viewport.width * 0.0753)}
          style={styles.flag}
          testID={`irCountryFlag_${id}`}
        />
        <Text type="custom" numberOfLines={2} style={styles[prefix]} testID={`tCountryText_${id}`}>
          {text}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = createStyles(({ colors, font }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
  },
  mirrored: { flexDirection: 'row-reverse' },
  chosen: { borderColor: colors.brandColor },
  flag: { marginHorizontal: 12 },
  en: { fontFamily: font.fontFamilies.english.regular, fontSize: 16, flexShrink: 1 },
  ar: { fontFamily: font.fontFamilies.arabic.regular, fontSize: 14, flexShrink: 1 },
}));
