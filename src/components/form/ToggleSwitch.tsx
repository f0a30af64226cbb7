import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { Touchable, type TouchableProps } from '../button/Touchable';
import { glide } from '../motion/motion';

interface Props extends Pick<TouchableProps, 'aria-label' | 'testID'> {
  value?: boolean;
  onToggle?: (isOn: boolean) => void;
  disabled?: boolean;
}

/**
 * A switch that shows `value`. While its owner ignores a press, each further press reports the opposite of the last.
 */
export function ToggleSwitch({ value = false, onToggle, disabled = false, ...others }: Props) {
  const [isOn, setOn] = useState(value);
  const place = useRef(new Animated.Value(value ? 1 : 0)).current;

  useEffect(() => {
    setOn(value);
    if (value) glide(place, { toValue: 1, isTransform: false }).start();
    else place.setValue(0);
  }, [value, place]);

  const toggle = () => {
    setOn(!isOn);
    onToggle?.(!isOn);
  };

  const { getBackgroundColor, getIconColor } = designTokenUtils;
  const isLit = value && !(disabled && !isOn);
  // Only the Broadleaf root's designs use the tokens.
  const lit = isHybris ? theme.colors.aquaTwo : getBackgroundColor('selected');
  const quiet = getIconColor('subtlest');
  const towardsEnd = I18nService.isRTL ? -1 : 1;
  return (
    <Touchable
      role="switch"
      aria-checked={value}
      {...others}
      activeOpacity={0.8}
      hitSlop={10}
      disabled={disabled}
      onPress={toggle}
      style={styles.whole}
    >
      <View
        style={[
          styles.track,
          isLit ? { backgroundColor: lit, borderColor: lit } : { borderColor: quiet },
          disabled && styles.disabled,
        ]}
      />
      <Animated.View
        style={[
          styles.thumb,
          {
            backgroundColor: isLit ? getIconColor('inverse') : quiet,
            transform: [
              {
                translateX: place.interpolate({
                  inputRange: [0, 1],
                  outputRange: [3 * towardsEnd, 21 * towardsEnd],
                }),
              },
            ],
          },
        ]}
      />
    </Touchable>
  );
}

const styles = createStyles(() => ({
  whole: { width: 40, height: 24, justifyContent: 'center' },
  track: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderRadius: designTokenUtils.getCoreToken('radius', '3x'),
  },
  disabled: { opacity: 0.4 },
  thumb: {
    width: 16,
    height: 16,
    borderRadius: designTokenUtils.getCoreToken('radius', '4x'),
  },
}));
