import { useContext } from 'react';
import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { headingLevel, InsideText } from './Text';
import { corrections, heldBack, LARGEST } from './textLook';

/** A text in the font of the design tokens. Everything else comes from the caller's style. */
function Text({ style, children, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const own = style ? StyleSheet.flatten(style) : undefined;
  const whole = [!isInside && styles.base, style, corrections(own, true)];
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

const styles = createStyles(() => ({
  base: { textAlign: Drawing.textAlign('left'), fontFamily: designTokenUtils.getFontFamily('regular') },
}));

export default Text;
