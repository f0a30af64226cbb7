import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTokenLook } from '@/components/base/useTokenLook';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { legible } from '@/theme/legible';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

interface Props {
  /** Draws the red dot. The home screen of one root spells it `showBage`. */
  showBadge?: boolean;
  showBage?: boolean;
  locationIconView?: StyleProp<ViewStyle>;
  dotCircleView?: StyleProp<ViewStyle>;
  locationPinWidth?: number;
  locationPinHeight?: number;
  isTokenizedUIRevampEnabled?: boolean;
}

/** A pin in a circle; the dot says that something is still to be chosen. */
export function LocationWithBadge({
  showBage = false,
  showBadge = showBage,
  locationIconView,
  dotCircleView,
  locationPinWidth = 12,
  locationPinHeight = 12,
  isTokenizedUIRevampEnabled,
}: Props) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const backgroundColor = isTokenLook
    ? designTokenUtils.getBackgroundVariant('brand')
    : legible(ThemeService.componentColor('common:areaSelectionFeatureColor') ?? theme.colors.brandColor);
  return (
    <View style={[styles.circle, { backgroundColor } as ViewStyle, locationIconView]}>
      <Picture
        source={Images.locationPin}
        resizeMode="contain"
        style={{ width: locationPinWidth, height: locationPinHeight }}
      />
      {showBadge && <View style={[styles.dot, dotCircleView]} testID="locationDot" />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  circle: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.errorRed,
  },
}));
