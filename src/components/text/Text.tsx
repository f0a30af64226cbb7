import { createContext, memo, useContext } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import {
  corrections,
  LARGEST,
  limitEnlargement,
  raiseLine,
  type TextSize,
  type TextWeight,
  textDesign,
} from './textDesign';

export interface TextProps extends NativeTextProps {
  type?: TextSize;
  textType?: TextWeight;
  /** Gray, because it matters less than the text around it. */
  isQuiet?: boolean;
}

/** True inside another text, whose style is inherited. */
export const InsideText = createContext(false);

/** The text itself. Only the title of a screen is a first-level heading; all others are below it. */
export function drawText(
  design: StyleProp<TextStyle>,
  { children, ...others }: NativeTextProps,
  isInside: boolean,
) {
  const style = [design, limitEnlargement(design, others.maxFontSizeMultiplier ?? undefined)];
  const text = (
    <NativeText
      maxFontSizeMultiplier={LARGEST}
      {...(others.role === 'heading' && { 'aria-level': 2 })}
      {...others}
      style={[style, raiseLine(children, style)]}
    >
      {children}
    </NativeText>
  );
  if (isInside || typeof children === 'string') return text;
  return <InsideText value={true}>{text}</InsideText>;
}

/** The text element of the classic design. A text inside another one changes only the given styles. */
export const Text = memo(function Text({ type, textType, isQuiet, style: givenStyle, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const style: StyleProp<TextStyle> = isQuiet ? [styles.quiet, givenStyle] : givenStyle;
  const ownStyle = style ? StyleSheet.flatten(style) : undefined;
  const design = isInside
    ? (type || textType) && textDesign(type || 'custom', textType)
    : textDesign(type, textType);
  const whole = [
    !isInside && styles.base,
    ownStyle?.textAlign === 'center' && Drawing.balanced,
    design,
    style,
    corrections(ownStyle),
  ];
  return drawText(whole, others, isInside);
});

const styles = createStyles(({ colors }) => ({
  base: {
    color: colors.jaguar,
    textAlign: Drawing.textAlign('left'),
  },
  quiet: { color: colors.gray },
}));
