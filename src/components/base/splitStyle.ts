import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const OF_TEXT = /^(color|font|letterSpacing|lineHeight|text)/;
const OF_PLACE =
  /^(margin|flex$|flexGrow|flexShrink|flexBasis|width|(min|max)Width|alignSelf|position|top|bottom|start|end|left|right)/;

const pick = (style: object, isWanted: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(style).filter(([name]) => isWanted(name)));

/** Divides a style among an element's position, its frame and its text. */
export function splitStyle(style: StyleProp<TextStyle | ViewStyle>) {
  const whole = StyleSheet.flatten(style) ?? {};
  return {
    place: pick(whole, (name) => OF_PLACE.test(name)) as ViewStyle,
    frame: pick(whole, (name) => !OF_TEXT.test(name) && !OF_PLACE.test(name)) as ViewStyle,
    text: pick(whole, (name) => OF_TEXT.test(name)) as TextStyle,
  };
}
