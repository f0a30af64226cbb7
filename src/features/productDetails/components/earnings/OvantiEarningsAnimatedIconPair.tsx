import { Animated, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { TIERS } from './tiers';

interface Props {
  /** Index of the tier. */
  currentIcon: number;
  /** True to fade in, false to fade out. */
  isFadeIn: boolean;
  /** Runs from 0 to 1. */
  animation: Animated.Value;
}

const RISE = 10;

/** The programme's icon and the tier's icon, which slides in and out. */
export function OvantiEarningsAnimatedIconPair({ currentIcon, isFadeIn, animation }: Props) {
  const interpolate = (from: number, to: number) =>
    animation.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });
  const icon = TIERS[currentIcon]?.icon;
  return (
    <View style={styles.pair}>
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.programme} />
      <View style={styles.circle}>
        {icon && (
          <Animated.View
            style={{
              opacity: isFadeIn ? interpolate(0, 1) : interpolate(1, 0),
              transform: [{ translateY: isFadeIn ? interpolate(RISE, 0) : interpolate(0, -RISE) }],
            }}
          >
            <Picture source={Images[icon]} resizeMode="contain" style={styles.tier} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  pair: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  programme: { width: 60, height: 60 },
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    marginStart: -12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  tier: { width: 30, height: 30 },
}));
