import { useContext } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { drawText, InsideText } from './Text';
import { corrections } from './textLook';

/** A text in the font of the design tokens. Everything else comes from the caller's style. */
function Text({ style, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const ownStyle = style ? StyleSheet.flatten(style) : undefined;
  const whole = [!isInside && styles.base, style, corrections(ownStyle, true)];
  return drawText(whole, others, isInside);
}

const styles = createStyles(() => ({
  base: { textAlign: Drawing.textAlign('left'), fontFamily: designTokenUtils.getFontFamily('regular') },
}));

export default Text;
