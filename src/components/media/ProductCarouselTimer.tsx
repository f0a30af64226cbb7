import { Fragment, useRef } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { twoDigits } from '@/utils/dates';
import { Text } from '../text/Text';
import { inFrame } from '../text/textDesign';
import { CountdownUnit } from './CountdownUnit';
import { type CountdownTimer, useCountdown } from './useCountdown';

interface Props {
  timer: CountdownTimer;
  /** Called once when the time is up; the host then hides itself. */
  triggerHideRailCallback?: () => void;
  /** Units below their numbers, without colons. */
  isOfferStrip?: boolean;
  isOnBanner?: boolean;
  timerPillColor?: string;
}

/** Tells whether white text can be read on this colour. */
const isDark = (ground = ''): boolean => contrast(ground, theme.colors.white) > 3;

const UNITS = [
  ['days', 'common:daysSign'],
  ['hours', 'common:hoursSign'],
  ['minutes', 'common:minutesSign'],
  ['seconds', 'common:secondsSign'],
] as const;

/** Remaining time of a sale. */
export function ProductCarouselTimer({
  timer,
  triggerHideRailCallback,
  isOfferStrip = false,
  timerPillColor,
  ...unitProps
}: Props) {
  const { t } = useTranslation();
  const view = useRef<View>(null);
  const left = useCountdown(timer, triggerHideRailCallback, view);
  if (!left) return null;

  return (
    <View
      ref={view}
      role="timer"
      testID="countdown"
      style={[styles.row, timerPillColor ? [styles.pill, { backgroundColor: timerPillColor }] : null]}
    >
      {UNITS.map(([unit, sign], at) => (
        <Fragment key={unit}>
          {at > 0 && (
            <View style={isOfferStrip ? styles.gap : styles.colon}>
              {!isOfferStrip && <Colon ground={timerPillColor} />}
            </View>
          )}
          <CountdownUnit
            {...unitProps}
            isOfferStrip={isOfferStrip}
            time={twoDigits(left[unit])}
            timerText={t(sign)}
          />
        </Fragment>
      ))}
    </View>
  );
}

const Colon = ({ ground }: { ground?: string }) => (
  <Text {...inFrame} type="large" textType="bold" style={isDark(ground) && styles.light}>
    :
  </Text>
);

const styles = createStyles(({ colors }) => ({
  light: { color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: { borderRadius: 16, paddingHorizontal: 8, paddingVertical: 2 },
  gap: { width: 8 },
  colon: { width: 16, alignItems: 'center' },
}));
