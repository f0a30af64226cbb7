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
  /** False treats the words as patterns. */
  autoEscape?: boolean;
  sanitize?: (text: string) => string;
  textStyle?: StyleProp<TextStyle>;
  /** Style of the matches. */
  firstChunkStyle?: StyleProp<TextStyle>;
  /** Style of the other text. */
  secondChunkStyle?: StyleProp<TextStyle>;
  isTokenizedUIRevampEnabled?: boolean;
}

/** A text with the searched words highlighted. */
export function HighlightedText({
  textToHighlight,
  searchWords,
  autoEscape = true,
  sanitize,
  textStyle,
  firstChunkStyle,
  secondChunkStyle,
  isTokenizedUIRevampEnabled,
  ...others
}: Props) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const chunks = useMemo(
    () => highlight({ text: textToHighlight, words: searchWords, isPlain: autoEscape, sanitize }),
    [textToHighlight, searchWords, autoEscape, sanitize],
  );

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
        <Text key={at} type="regular" style={isMatch ? firstChunkStyle : secondChunkStyle}>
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
