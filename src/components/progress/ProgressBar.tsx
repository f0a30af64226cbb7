import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { glide } from '../motion/motion';
import { ReadAsOne } from '../wrappers/ReadAsOne';

interface Props {
  steps: number;
  step: number;
  containerBar?: StyleProp<ViewStyle>;
  innerbarStyle?: StyleProp<ViewStyle>;
}

/** Offset that hides the fill until the bar is measured. */
const BEYOND = 1000;

/** A bar that shows progress. */
export function ProgressBar({ steps, step, containerBar, innerbarStyle }: Props) {
  const isTokenDesign = useTokenDesign();
  const { isRTL } = I18nService;
  const color = isTokenDesign ? designTokenUtils.getBackgroundVariant('brand') : theme.colors.brandColor;
  const [width, setWidth] = useState(0);
  const [place] = useState(() => new Animated.Value(isRTL ? BEYOND : -BEYOND));
  const part = step / steps;

  useEffect(() => {
    if (width === 0 || !Number.isFinite(part)) return;
    const missing = width - width * part;
    glide(place, { toValue: isRTL ? missing : -missing, duration: 1000 }).start();
  }, [place, width, part]);

  return (
    <ReadAsOne
      role="progressbar"
      aria-label={`${Math.trunc(part * 100) || 0}%`}
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={step}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, containerBar]}
    >
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: color },
          innerbarStyle,
          { transform: [{ translateX: place }] },
        ]}
      />
    </ReadAsOne>
  );
}

const styles = createStyles(({ colors }) => ({
  track: {
    width: '100%',
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.lightGray,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: 10, borderRadius: 5 },
}));
