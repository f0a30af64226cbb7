import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { testProps } from '../AutomationUtils';
import { Text } from './Text';
import TokenText from './TokenText';
import type { TextSize, TextWeight } from './textLook';

/** Draws a text by design tokens, or by size and weight. */
export default function renderTypedText(
  children: ReactNode,
  typedStyle?: StyleProp<TextStyle>,
  tokenStyle?: StyleProp<TextStyle>,
  textType: TextWeight = 'normal',
  type?: TextSize,
  testId?: string,
  isTokenLook = false,
): ReactElement {
  const marks = testId ? testProps(testId) : undefined;
  if (isTokenLook) {
    return (
      <TokenText style={tokenStyle} {...marks}>
        {children}
      </TokenText>
    );
  }
  return (
    <Text {...(type && { type })} {...(textType && { textType })} style={typedStyle} {...marks}>
      {children}
    </Text>
  );
}
