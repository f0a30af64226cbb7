import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { glide } from '../motion/motion';
import { Text } from '../text/Text';
import { roomFor } from '../text/textDesign';
import { FIELD_PADDING } from './fieldStyles';

interface Props {
  text: string;
  /** Above the field's text rather than in its place. */
  isUp: boolean;
}

/** A label that rests inside an empty field and moves up for the typed text. */
export function FloatingLabel({ text, isUp }: Props) {
  const place = useRef(new Animated.Value(isUp ? 1 : 0)).current;
  useEffect(() => {
    const move = glide(place, { toValue: isUp ? 1 : 0 });
    move.start();
    return () => move.stop();
  }, [place, isUp]);

  const between = (rest: number, up: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [rest, up] });
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.label,
        isUp && styles.up,
        { transform: [{ translateY: between(roomFor(14), 4) }, { scale: between(1, 0.8) }] },
      ]}
    >
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = createStyles(({ colors }) => ({
  label: {
    position: 'absolute',
    top: 0,
    start: FIELD_PADDING,
    maxWidth: '90%',
    // Higher lines, as in Arabic, are centred as well.
    height: roomFor(20),
    justifyContent: 'center',
    transformOrigin: I18nService.isRTL ? 'right top' : 'left top',
    pointerEvents: 'none',
  },
  // Scaled down, a wider text fits.
  up: { maxWidth: '112%' },
  text: { color: colors.coolGray },
}));
