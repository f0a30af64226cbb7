import { createContext, use, useContext } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { ReactReduxContext } from 'react-redux';
import { Drawing } from '@/platform/Drawing';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { isTilloRevamp } from '../base/useTokenLook';
import { corrections, heldBack, LARGEST, type TextSize, type TextWeight, textLook } from './textLook';

export interface TextProps extends NativeTextProps {
  type?: TextSize;
  textType?: TextWeight;
  /** A colour of the concept by its name: "checkout:ctaText". */
  viewClassName?: string;
}

/** True inside another text, whose look continues. */
export const InsideText = createContext(false);

/** Only the title of a screen is a first-level heading; all others are below it. */
export const headingLevel = ({ role }: NativeTextProps): object | undefined =>
  role === 'heading' ? { 'aria-level': 2 } : undefined;

/** Tillo's new design has another brand colour than the classic one, in which its classes are kept. */
function useClassColour(name: string | undefined): TextStyle | undefined {
  if (!name) return undefined;
  const entry = ThemeService.componentColor(name);
  const color = typeof entry === 'string' ? entry : entry?.color;
  const state = use(ReactReduxContext)?.store.getState();
  if (color === theme.colors.primaryColor && isTilloRevamp(state)) {
    return { color: designTokenUtils.getTextVariant('brand') };
  }
  return color ? { color: ColorUtils.getTextColor(color) } : undefined;
}

/** The text element of the classic design. A text inside another one changes only the given styles. */
export function Text({ type, textType, viewClassName, style, children, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const own = style ? StyleSheet.flatten(style) : undefined;
  const ofClass = useClassColour(viewClassName);
  const look = isInside
    ? (type || textType) && textLook(type || 'custom', textType)
    : textLook(type, textType);
  const whole = [
    !isInside && styles.base,
    own?.textAlign === 'center' && Drawing.balanced,
    look,
    ofClass,
    style,
    corrections(own),
  ];
  const text = (
    <NativeText
      maxFontSizeMultiplier={LARGEST}
      {...headingLevel(others)}
      {...others}
      style={[whole, heldBack(whole, others.maxFontSizeMultiplier ?? undefined)]}
    >
      {children}
    </NativeText>
  );
  if (isInside || typeof children === 'string') return text;
  return <InsideText value={true}>{text}</InsideText>;
}

export const Label = Text;

const styles = createStyles(({ colors }) => ({
  base: {
    color: colors.jaguar,
    textAlign: Drawing.textAlign('left'),
  },
}));
