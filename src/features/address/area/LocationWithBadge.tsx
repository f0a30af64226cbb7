import { View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

/** A pin in a circle; the dot says that something is still to be chosen. */
export function LocationWithBadge({ showBadge = false }: { showBadge?: boolean }) {
  const isTokenDesign = useTokenDesign();
  const backgroundColor = isTokenDesign
    ? designTokenUtils.getBackgroundVariant('brand')
    : legible(theme.colors.areaColor);
  return (
    <View style={[styles.circle, { backgroundColor }]}>
      <Picture source={Images.locationPin} resizeMode="contain" style={styles.pin} />
      {showBadge && <View style={styles.dot} testID="locationDot" />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  circle: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  pin: { width: 12, height: 12 },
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
