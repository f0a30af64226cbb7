import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { highlight } from './highlight';
import { Text } from './Text';
import TokenText from './TokenText';

interface Props {
  textToHighlight: string;
  searchWords: readonly string[];
  textStyle?: StyleProp<TextStyle>;
  /** Style of what is not searched. */
  secondChunkStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** A text with the searched words highlighted. */
export function HighlightedText({
  textToHighlight,
  searchWords,
  textStyle,
  secondChunkStyle,
  numberOfLines,
}: Props) {
  const isTokenDesign = useTokenDesign();
  const chunks = useMemo(() => highlight(textToHighlight, searchWords), [textToHighlight, searchWords]);
  const Words = isTokenDesign ? TokenText : Text;
  const design = isTokenDesign ? tokenStyles : { text: textStyle, match: undefined, other: secondChunkStyle };
  return (
    <Words style={design.text} numberOfLines={numberOfLines}>
      {chunks.map(({ text, isMatch }, at) => (
        <Words key={at} type="regular" style={isMatch ? design.match : design.other}>
          {text}
        </Words>
      ))}
    </Words>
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
