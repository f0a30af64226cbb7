import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ThemeService } from '@/theme/ThemeService';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { testProps } from '../AutomationUtils';
import { useTilloLook, useTokenLook } from '../base/useTokenLook';
import { Text } from './Text';
import TokenText from './TokenText';
import type { TextWeight } from './textLook';

interface Props {
  /** The label's text; nothing is drawn without one. */
  title?: string;
  badgeColor?: string;
  textColor?: string;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textType?: TextWeight;
  isEnhancedSimplifiedPDP?: boolean;
  isTokenizedUIRevampEnabled?: boolean;
  isTilloRevampEnabled?: boolean;
  /** Accepted from callers that hand on their theme. */
  theme?: unknown;
}

/** A coloured label on a product. */
export function Badge({
  title,
  badgeColor,
  textColor,
  badgeStyle,
  textStyle,
  textType = 'normal',
  isEnhancedSimplifiedPDP = false,
  isTokenizedUIRevampEnabled,
  isTilloRevampEnabled = false,
}: Props) {
  const isTillo = useTilloLook() || isTilloRevampEnabled;
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled) || isTillo;
  if (!title) return null;
  const shape = isEnhancedSimplifiedPDP ? 'badgePositionStyleForEnhancedPDP' : 'badgePositionStyle';
  const { componentStyle } = ThemeService.getAllStyle;
  return (
    <View
      style={[
        componentStyle(shape),
        badgeStyle,
        { backgroundColor: badgeColor },
        isTillo ? styles.tillo : isTokenLook && styles.token,
      ]}
    >
      {isTokenLook ? (
        <TokenText
          {...testProps(`lblBadge_${title}`)}
          style={[styles.tokenTitle, isTillo ? styles.tilloTitle : styles.defaultTitle]}
        >
          {title}
        </TokenText>
      ) : (
        <Text
          {...testProps(`lblBadge_${title}`)}
          type="small"
          textType={textType}
          style={[componentStyle('badgeTitle'), textColor ? { color: textColor } : null, textStyle]}
        >
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(() => {
  const { getBackgroundVariant, getCoreToken, getFontFamily, getFontSize, getLineHeight, getTextColor } =
    designTokenUtils;
  return {
    tillo: {
      backgroundColor: getBackgroundVariant('success'),
      borderRadius: getCoreToken('radius', 'rounded'),
      minHeight: 20,
      minWidth: 20,
      justifyContent: 'center',
    },
    token: {
      backgroundColor: getBackgroundVariant('brand', 'inverse'),
      borderRadius: getCoreToken('radius', '1x'),
      minHeight: 22,
      minWidth: 20,
      justifyContent: 'center',
    },
    tokenTitle: { fontSize: getFontSize('2xs'), lineHeight: getLineHeight('2xs'), textAlign: 'center' },
    tilloTitle: { color: getTextColor('deliveryPromise'), fontFamily: getFontFamily('black') },
    // The ground is the brand's darkest colour.
    defaultTitle: { color: getTextColor('inverse'), fontFamily: getFontFamily('semibold') },
  };
});
