import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import renderTypedText from '../text/renderTypedText';

interface Props {
  text?: string;
  isTokenizedUIRevampEnabled?: boolean;
  testId?: string;
}

export function EmptyStateView({ text, isTokenizedUIRevampEnabled, testId = '' }: Props) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  return (
    <View style={styles.middle}>
      {renderTypedText(text, styles.text, styles.token, '', 'regular', testId, isTokenLook)}
    </View>
  );
}

const styles = createStyles(() => {
  const { getFontFamily, getFontSize, getLineHeight, getTextColor } = designTokenUtils;
  return {
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
    text: { textAlign: 'center' },
    token: {
      fontSize: getFontSize('m'),
      lineHeight: getLineHeight('m', 'semibold'),
      color: getTextColor('default'),
      fontFamily: getFontFamily('semibold'),
      textAlign: 'center',
    },
  };
});
