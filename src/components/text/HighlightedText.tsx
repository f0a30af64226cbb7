import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { highlight } from './highlight';
import { Text, type TextProps } from './Text';
import TokenText from './TokenText';

interface Props extends TextProps {
  textToHighlight: string;
  searchWords: readonly string[];
  textStyle?: StyleProp<TextStyle>;
  /** Style of what is not searched. */
  secondChunkStyle?: StyleProp<TextStyle>;
}

/** A text with the searched words highlighted. */
export function HighlightedText({
  textToHighlight,
  searchWords,
  textStyle,
  secondChunkStyle,
  ...others
}: Props) {
  const isTokenLook = useTokenLook();
  const chunks = useMemo(() => highlight(textToHighlight, searchWords), [textToHighlight, searchWords]);

  if (isTokenLook) {
    return (
      <TokenText style={tokenStyles.text} {...others}>
        {chunks.map(({ text, isMatch }, at) => (
          <TokenText key={at} style={isMatch ? tokenStyles.match : tokenStyles.other}>
            {text}
          </TokenText>
        ))}
      </TokenText>
    );
  }
  return (
    <Text style={textStyle} {...others}>
      {chunks.map(({ text, isMatch }, at) => (
        <Text key={at} type="regular" style={!isMatch && secondChunkStyle}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

const tokenStyles = createStyles(() => {
  const { getFontFamily, getFontSize, getLineHeight, getTextColor } = designTokenUtils;
  const letters = (weight: 'regular' | 'bold') => ({
    fontSize: getFontSize('m'),
    lineHeight: getLineHeight('m', weight),
    fontFamily: getFontFamily(weight),
  });
  return {
    text: { ...letters('regular'), color: getTextColor('default') },
    match: { ...letters('bold'), color: getTextColor('default') },
    other: { ...letters('regular'), color: getTextColor('subtle') },
  };
});
