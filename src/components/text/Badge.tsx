import { View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTilloDesign, useTokenDesign } from '../base/useTokenDesign';
import { Text } from './Text';
import TokenText from './TokenText';

/** A short word on the brand's colour. */
export function Badge({ title }: { title: string }) {
  const isTillo = useTilloDesign();
  const isTokenDesign = useTokenDesign();
  const Title = isTokenDesign ? TokenText : Text;
  const tokenDesign = [styles.tokenTitle, isTillo ? styles.tilloTitle : styles.defaultTitle];
  return (
    <View style={[styles.badge, isTillo ? styles.tillo : isTokenDesign && styles.token]}>
      <Title testID={`lblBadge_${title}`} type="smaller" style={isTokenDesign ? tokenDesign : styles.title}>
        {title}
      </Title>
    </View>
  );
}

const styles = createStyles(({ colors }) => {
  const { getBackgroundVariant, getCoreToken, getFontFamily, getFontSize, getLineHeight, getTextColor } =
    designTokenUtils;
  return {
    badge: {
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: 4,
      backgroundColor: colors.aquaTwo,
    } as ViewStyle,
    title: { color: colors.white },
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
    // The background is the brand's darkest colour.
    defaultTitle: { color: getTextColor('inverse'), fontFamily: getFontFamily('semibold') },
  };
});
