import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { fontAwesomeGlyphs, glyphs } from '@/theme/glyphs';
import { Touchable, type TouchableProps } from '../button/Touchable';

export type GlyphName = keyof typeof glyphs;
type FontAwesomeName = keyof typeof fontAwesomeGlyphs;

/** Arrows that follow the layout's direction. */
const directedGlyphs: Partial<Record<string, () => GlyphName>> = {
  'chevron-back': () => I18nService.select({ ltr: 'chevron-left', rtl: 'chevron-right' }),
  'chevron-onward': () => I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' }),
};

interface Props extends Pick<TouchableProps, 'onPress' | 'hitSlop' | 'disabled' | 'testID' | 'aria-label'> {
  name: GlyphName | 'chevron-back' | 'chevron-onward' | FontAwesomeName;
  /** FontAwesome draws the stars of ratings and the arrows of accordions. */
  font?: 'varnel' | 'FontAwesome';
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Smallest size that a finger hits reliably, in points. */
const FINGER = 44;

/** An icon of the icon fonts. With a handler it is a button and needs a label. */
export const FontIcon = memo(function FontIcon({
  name,
  font = 'varnel',
  size = 24,
  color,
  style,
  onPress,
  testID,
  'aria-label': label,
  ...press
}: Props) {
  const places: Partial<Record<string, number>> = font === 'varnel' ? glyphs : fontAwesomeGlyphs;
  const place = places[directedGlyphs[name]?.() ?? name];
  if (place === undefined) return null;

  const icon = (
    <Text
      testID={onPress ? undefined : testID}
      aria-hidden={onPress || !label ? true : undefined}
      role={!onPress && label ? 'img' : undefined}
      aria-label={onPress ? undefined : label}
      allowFontScaling={false}
      selectable={false}
      style={[
        styles.icon,
        { fontFamily: font, fontSize: size, lineHeight: size },
        color ? { color } : null,
        style,
      ]}
    >
      {String.fromCharCode(place)}
    </Text>
  );
  if (!onPress) return icon;
  return (
    <Touchable
      hitSlop={Math.max(8, (FINGER - size) / 2)}
      {...press}
      onPress={onPress}
      testID={testID}
      aria-label={label}
    >
      {icon}
    </Touchable>
  );
});

const styles = StyleSheet.create({ icon: { textAlign: 'center', includeFontPadding: false } });
