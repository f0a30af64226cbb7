import { Animated, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { OvantiUserTierUtils } from '@/features/loyalty/tierDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { displayAmount } from '@/utils/money';
import { TIERS } from './tiers';

interface Props {
  /** Index of the tier. */
  tier: number;
  isSelected: boolean;
  /** Missing where the answer leaves out the tier: then it isn't drawn. */
  points?: number;
  onPress: (tier: number) => void;
  /** Runs from 0 to 1 after each choice. */
  fadeIn: Animated.Value;
}

/** A tier and the points that it brings. White text is readable on its colours. */
export function TierPill({ tier, isSelected, points, onPress, fadeIn }: Props) {
  const { t } = useTranslation();
  if (points === undefined) return null;
  const { code, icon, colours } = TIERS[tier];
  const label = t(OvantiUserTierUtils.getUserTierDisplayTextKey(code));
  const opacity = isSelected
    ? fadeIn.interpolate({ inputRange: [0, 1], outputRange: [0.2, 1], extrapolate: 'clamp' })
    : 1;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${label}, ${displayAmount(points)}`}
      onPress={() => onPress(tier)}
      style={styles.tier}
      testID={`tierPill_${tier}`}
    >
      <Animated.View style={{ opacity }}>
        <LinearGradient towards={315} colors={isSelected ? colours : CLEAR} style={styles.pill}>
          <Text textType={isSelected ? 'bold' : 'normal'} style={isSelected ? styles.chosen : styles.points}>
            {displayAmount(points)}
          </Text>
          <View style={[styles.dot, isSelected && styles.chosenDot]} />
          <View style={styles.circle}>
            <Picture
              source={Images[icon]}
              resizeMode="contain"
              style={isSelected ? styles.small : styles.icon}
            />
          </View>
        </LinearGradient>
      </Animated.View>
      <Text type="small" textType={isSelected ? 'bold' : 'normal'}>
        {label}
      </Text>
    </Touchable>
  );
}

const CLEAR = ['transparent', 'transparent'];

const styles = createStyles(({ colors }) => ({
  tier: { flex: 1, alignItems: 'center', gap: 8 },
  pill: {
    width: 48,
    height: 91,
    borderRadius: 45,
    paddingVertical: 11,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  points: { color: colors.black1 },
  chosen: { color: colors.white },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.lighterSage },
  chosenDot: { backgroundColor: colors.white },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  small: { width: 18, height: 18 },
  icon: { width: 24, height: 24 },
}));
