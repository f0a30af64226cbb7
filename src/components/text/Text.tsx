import { createContext, useContext } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import { ThemeService } from '@/theme/ThemeService';
import { corrections, type TextSize, type TextWeight, textLook } from './textLook';

export interface TextProps extends NativeTextProps {
  type?: TextSize;
  textType?: TextWeight;
  /** A colour of the concept by its name: "checkout:ctaText". */
  viewClassName?: string;
}

/** Whether a text stands inside another one, whose look it goes on with. */
export const InsideText = createContext(false);

/** The title of a screen says that it is one; every other heading stands below it. */
export const headingLevel = ({ role }: NativeTextProps): object | undefined =>
  role === 'heading' ? { 'aria-level': 2 } : undefined;

export function colourOfClass(name: string | undefined): TextStyle | undefined {
  const entry = name ? ThemeService.componentColor(name) : undefined;
  const color = typeof entry === 'string' ? entry : entry?.color;
  return color ? { color: ColorUtils.getTextColor(color) } : undefined;
}

/** Every text of the classic look. A text inside a text changes only what it names. */
export function Text({ type, textType, viewClassName, style, children, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const own = style ? StyleSheet.flatten(style) : undefined;
  const look = isInside
    ? (type || textType) && textLook(type || 'custom', textType)
    : textLook(type, textType);
  const text = (
    <NativeText
      {...headingLevel(others)}
      {...others}
      style={[!isInside && styles.base, look, colourOfClass(viewClassName), style, corrections(own)]}
    >
      {children}
    </NativeText>
  );
  if (isInside || typeof children === 'string') return text;
  return <InsideText value={true}>{text}</InsideText>;
}

export const Label = Text;
export const Title = Text;

const styles = createStyles(({ colors }) => ({
  base: {
    color: colors.jaguar,
    textAlign: Drawing.textAlign('left'),
  },
}));
