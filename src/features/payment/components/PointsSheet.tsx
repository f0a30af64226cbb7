import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { moveThumb, stepWithin } from '@/components/form/range';
import { SliderThumb, THUMB } from '@/components/form/SliderThumb';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { roundAmount } from '@/utils/money';
import { pointsValues } from '@/utils/pointsValues';
import { priceText } from '@/utils/priceText';
import type { Points } from '../checkout/Checkout';

interface Props {
  points: Points;
  onClose: () => void;
  onApply: (points: number) => void;
}

const usedOf = ({ used, worth }: Points): number => (worth > 0 ? Math.round(used / worth) : 0);

/** Lets the shopper choose the number of points to pay with. */
export function PointsSheet({ points, onClose, onApply }: Props) {
  const { t } = useTranslation();
  const { most, worth } = points;
  const [chosen, setChosen] = useState(() => Math.min(usedOf(points) || most, most));
  const [width, setWidth] = useState(0);
  const bounds = [0, most] as const;
  const words = t('checkOut:usePointsText', {
    ...pointsValues(chosen),
    amount: priceText(roundAmount(chosen * worth)),
  });
  const place = most > 0 ? chosen / most : 0;
  const trackWidth = Math.max(width - THUMB, 0);
  const content = (
    <View style={styles.content}>
      <Text role="heading" type="large" textType="bold">
        {t('checkOut:usePoints')}
      </Text>
      <Text testID="txtPointsChosen">{words}</Text>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={[styles.track, { width: trackWidth }]} />
        <View style={[styles.track, styles.filled, { width: place * trackWidth }]} />
        <SliderThumb
          label={t('checkOut:usePoints')}
          value={chosen}
          text={words}
          min={0}
          max={most}
          step={stepWithin(bounds)}
          place={place}
          trackWidth={trackWidth}
          isOnTop
          color={theme.colors.aquaTwo}
          onTouch={() => {}}
          onMove={(to) => setChosen(moveThumb([0, chosen], 1, to, bounds)[1])}
          testID="sldPoints"
        />
      </View>
      <Button title={t('common:apply')} onPress={() => onApply(chosen)} testIdButton="btnApplyPoints" />
    </View>
  );
  return (
    <BottomSheetModal
      isModalVisible
      onCloseModal={onClose}
      content={content}
      aria-label={t('checkOut:usePoints')}
      testID="pointsSheet"
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { gap: 16, padding: layout.screenPadding },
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
