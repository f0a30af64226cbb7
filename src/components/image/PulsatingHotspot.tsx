/*
 * Draws a small round button in one of three looks: a cross while it is selected, otherwise an
 * animation, or a still dot for people who prefer less motion. The parent holds the selection and
 * hears of presses. The looks are centred in one frame of 32 by 32, so a change of look does not
 * move the hotspot.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnimationPlayer } from '@/platform/AnimationPlayer';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { openAnimation } from '@/theme/images/openAnimation';
import { Touchable } from '../button/Touchable';
import { prefersLessMotion } from '../motion/motion';

interface Props {
  onPress?: () => void;
  /**
   * Plays the animation, or puts a halo around the still dot.
   */
  shouldPulsate?: boolean;
  /**
   * Wins over the other two looks, whatever shouldPulsate says.
   */
  isSelected?: boolean;
  'aria-label'?: string;
}

/** Marks a product on a picture. */
export function PulsatingHotspot({ onPress, shouldPulsate = false, isSelected = false, ...others }: Props) {
  // The function runs at the first render only, so each hotspot opens its animation once.
  const [animation] = useState(() => openAnimation('pulse'));
  return (
    <View style={styles.frame}>
      <Touchable {...others} onPress={onPress} hitSlop={12} aria-expanded={isSelected}>
        {isSelected ? (
          <View style={styles.selected}>
            <Picture source={Images.circularCrossWithWhteBG} style={styles.cross} />
          </View>
        ) : !prefersLessMotion() ? (
          <AnimationPlayer source={animation} speed={1.1} isPlaying={shouldPulsate} style={styles.pulse} />
        ) : (
          <View style={shouldPulsate && styles.halo}>
            <View style={styles.dot} />
          </View>
        )}
      </Touchable>
    </View>
  );
}

/**
 * The halo is 12 + 2 * 8 = 28 wide, so its radius of 14 makes it a circle.
 */
const styles = createStyles(({ colors }) => ({
  frame: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  pulse: { width: 32, height: 32 },
  selected: {
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 0.5,
    borderColor: colors.whiteShadeWithOpacity,
    backgroundColor: colors.blackShadeWithOpacity,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 12, height: 12 },
  // The still version, for shoppers who want less motion.
  halo: { padding: 8, borderRadius: 14, backgroundColor: colors.blackShadeWithOpacity },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.white },
}));
