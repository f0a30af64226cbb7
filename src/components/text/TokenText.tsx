import { useContext } from 'react';
import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { perSetting } from '@/theme/perSetting';
import { InsideText } from './Text';
import { corrections } from './textLook';

const base = perSetting(() => StyleSheet.create({ text: { textAlign: Drawing.textAlign('left') } }));

/** A bare text: its whole look comes from the design tokens in the caller's style. */
export function Text({ style, children, ...others }: TextProps) {
  const isInside = useContext(InsideText);
  const own = style ? StyleSheet.flatten(style) : undefined;
  const text = (
    <NativeText {...others} style={[!isInside && base().text, style, corrections(own, true)]}>
      {children}
    </NativeText>
  );
  if (isInside || typeof children === 'string') return text;
  return <InsideText value={true}>{text}</InsideText>;
}

export const Title = Text;
export const Label = Text;
export default Text;
