import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { moveThumb, stepWithin } from '@/components/form/range';
import { SliderThumb, THUMB } from '@/components/form/SliderThumb';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Points } from '../checkout/Checkout';
import { pointsText } from './pointsText';

interface Props {
  points: Points;
  onClose: () => void;
  onApply: (points: number) => void;
}

/** Lets the shopper choose the number of points to pay with. */
export function PointsSheet({ points, onClose, onApply }: Props) {
  const { t } = useTranslation();
  const { maximum, pointValue, used, payable } = points;
  // Shoppers choose whole points. Only those that pay for everything needn't be whole.
  const [pointCount, setPointCount] = useState(() =>
    used < payable ? Math.min(Math.round(used / pointValue) || maximum, maximum) : maximum,
  );
  const [width, setWidth] = useState(0);
  const bounds = [0, maximum] as const;
  const text = pointsText(points, pointCount);
  const thumbPosition = maximum > 0 ? pointCount / maximum : 0;
  const trackWidth = Math.max(width - THUMB, 0);
  return (
    <TitledSheet isVisible title={t('checkOut:usePoints')} onClose={onClose} testID="pointsSheet">
      <Text testID="txtPointsChosen">{text}</Text>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={[styles.track, { width: trackWidth }]} />
        <View style={[styles.track, styles.filled, { width: thumbPosition * trackWidth }]} />
        <SliderThumb
          label={t('checkOut:usePoints')}
          value={pointCount}
          text={text}
          min={0}
          max={maximum}
          step={stepWithin(bounds)}
          place={thumbPosition}
          trackWidth={trackWidth}
          isOnTop
          color={theme.colors.aquaTwo}
          onTouch={() => {}}
          onMove={(to) => setPointCount(moveThumb([0, pointCount], 1, to, bounds)[1])}
          testID="sldPoints"
        />
      </View>
      <Button title={t('common:apply')} onPress={() => onApply(pointCount)} testIdButton="btnApplyPoints" />
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  slider: { height: THUMB, marginVertical: 10, justifyContent: 'center' },
  track: {
    position: 'absolute',
    start: THUMB / 2,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.lightGray,
  },
  filled: { backgroundColor: colors.aquaTwo },
}));
