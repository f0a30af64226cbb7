import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { drawText, InsideText, type TextProps } from './Text';
import { corrections } from './textDesign';

/**
 * A text in the font of the design tokens. Everything else comes from the caller's style: `type` and `textType` are for
 * the classic design.
 */
function Text({ style, type: _size, textType: _weight, ...others }: Omit<TextProps, 'isQuiet'>) {
  const isInside = useContext(InsideText);
  const ownStyle = style ? StyleSheet.flatten(style) : undefined;
  const whole = [!isInside && styles.base, style, corrections(ownStyle, true)];
  return drawText(whole, others, isInside);
}

const styles = createStyles(() => ({
  base: { textAlign: Drawing.textAlign('left'), fontFamily: designTokenUtils.getFontFamily('regular') },
}));

export default Text;
