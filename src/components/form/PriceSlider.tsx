import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { priceText } from '@/utils/priceText';
import { useTokenDesign } from '../base/useTokenDesign';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Text } from '../text/Text';
import { moveThumb, type Range, stepWithin, wholeBounds } from './range';
import { SliderThumb, THUMB } from './SliderThumb';

interface Props {
  /** Amounts of the price facet: "min", "max", "selectedMin" and "selectedMax". */
  options: Record<string, number>;
  title?: string;
  /** Called for every move. */
  onMove: (range: Range) => void;
}

const { t } = I18nService;

function PriceSliderView({ options, title, onMove }: Props) {
  const { min = 0, max = 0, selectedMin, selectedMax } = options;
  const isTokenDesign = useTokenDesign();
  const color = isTokenDesign ? designTokenUtils.getBackgroundColor('selected') : theme.colors.aquaTwo;
  const bounds = wholeBounds(min, max);
  const [range, setRange] = useState<Range>(bounds);
  const [lastThumb, setLastThumb] = useState(1);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const [least, most] = wholeBounds(min, max);
    setRange([Math.max(selectedMin || least, least), Math.min(selectedMax || most, most)]);
  }, [min, max, selectedMin, selectedMax]);

  const move = (thumb: 0 | 1, to: number) => {
    const next = moveThumb(range, thumb, to, bounds);
    if (next[thumb] === range[thumb]) return;
    setRange(next);
    onMove(next);
  };

  const length = bounds[1] - bounds[0];
  const placeOf = (amount: number) => (length > 0 ? (amount - bounds[0]) / length : 0);
  const trackWidth = Math.max(width - THUMB, 0);
  const fill = {
    start: THUMB / 2 + placeOf(range[0]) * trackWidth,
    width: (placeOf(range[1]) - placeOf(range[0])) * trackWidth,
  };
  const thumb = (at: 0 | 1) => (
    <SliderThumb
      label={t(at === 0 ? 'discovery:lowestPrice' : 'discovery:highestPrice')}
      value={range[at]}
      text={priceText(range[at])}
      min={bounds[0]}
      max={bounds[1]}
      step={stepWithin(bounds)}
      place={placeOf(range[at])}
      trackWidth={trackWidth}
      isOnTop={lastThumb === at}
      color={color}
      onTouch={() => setLastThumb(at)}
      onMove={(to) => move(at, to)}
      testID={at === 0 ? 'sldMinPrice' : 'sldMaxPrice'}
    />
  );

  return (
    <View style={styles.whole}>
      {title && <Text textType="bold">{title}</Text>}
      <View style={styles.amounts}>
        <Text testID="txtMinPrice">{priceText(range[0])}</Text>
        <Text testID="txtMaxPrice">{priceText(range[1])}</Text>
      </View>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={styles.track} />
        <View style={[styles.track, styles.chosen, fill, { backgroundColor: color }]} />
        {length > 0 && thumb(0)}
        {length > 0 && thumb(1)}
      </View>
    </View>
  );
}

/** A price range between two thumbs. */
export const PriceSlider = withLatestHandlers(PriceSliderView);

const styles = createStyles(({ colors }) => ({
  whole: { gap: 12, paddingVertical: 8 },
  amounts: { flexDirection: 'row', justifyContent: 'space-between' },
  slider: { height: THUMB, justifyContent: 'center' },
  track: {
    position: 'absolute',
    start: THUMB / 2,
    end: THUMB / 2,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.lightGray,
  },
  chosen: { end: undefined },
}));
