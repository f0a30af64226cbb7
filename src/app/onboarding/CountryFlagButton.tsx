import { Pressable, type PressableProps, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Drawing } from '@/platform/Drawing';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as PictureFile } from '@/theme/images/Picture';

interface Props extends Pick<PressableProps, 'onPress'> {
  index: number;
  source: PictureFile;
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
        <Picture source={source} style={styles.flag} testID={`irCountryFlag_${id}`} />
        <Text type="custom" numberOfLines={2} style={styles[prefix]} testID={`tCountryText_${id}`}>
          {text}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = createStyles(({ colors, font, viewport }) => {
  const flagSize = Math.round(viewport.width * 0.0753);
  return {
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
    flag: { width: flagSize, height: flagSize, borderRadius: flagSize / 2, marginHorizontal: 12 },
    en: { fontFamily: font.fontFamilies.english.regular, fontSize: 16, flexShrink: 1 },
    ar: { fontFamily: font.fontFamilies.arabic.regular, fontSize: 14, lineHeight: 24, flexShrink: 1 },
  };
});
