import { Animated, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { TIERS } from './tiers';

interface Props {
  /** Index of the tier. */
  tier: number;
  /** True to fade in, false to fade out. */
  isFadingIn: boolean;
  /** Runs from 0 to 1. */
  animation: Animated.Value;
}

const RISE = 10;

/** The programme's icon and the tier's icon, which slides in and out. */
export function TierIcon({ tier, isFadingIn, animation }: Props) {
  const interpolate = (from: number, to: number) =>
    animation.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });
  return (
    <View style={styles.pair}>
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.programme} />
      <View style={styles.circle}>
        <Animated.View
          style={{
            opacity: isFadingIn ? interpolate(0, 1) : interpolate(1, 0),
            transform: [{ translateY: isFadingIn ? interpolate(RISE, 0) : interpolate(0, -RISE) }],
          }}
        >
          <Picture source={Images[TIERS[tier].icon]} resizeMode="contain" style={styles.tier} />
        </Animated.View>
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
