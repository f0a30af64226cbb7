import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import { Text } from '../text/Text';
import { ReadAsOne } from '../wrappers/ReadAsOne';
import { barcodeBars } from './barcodeBars';

interface Props {
  code: string;
  /** Added to the code in the bars, not in the printed text: scanners of membership cards need it. */
  suffix?: string;
  /** Small and without its number: a card has little room. */
  isOnCard?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A Code 128 barcode for the scanners of the tills. Renders nothing if the code has unsupported characters. */
export function Barcode({ code, suffix = 'VO', isOnCard = false, style, testID }: Props) {
  const bars = useMemo(() => (code ? barcodeBars(code + suffix) : undefined), [code, suffix]);
  if (!bars) return null;
  const [height, module] = isOnCard ? [29, 1.65] : [32, 1.75];
  const drawn = bars.dark.map(({ from, width }) => `M${from} 0h${width}v1h-${width}z`).join('');
  return (
    <ReadAsOne
      role="img"
      aria-label={code}
      style={[styles.ground, isOnCard && styles.onCard, style]}
      testID={testID}
    >
      <View style={[styles.bars, { height, width: bars.width * module }]}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${bars.width} 1`} preserveAspectRatio="none">
          <Path d={drawn} fill="#000000" />
        </Svg>
      </View>
      {!isOnCard && (
        <Text type="small" style={styles.number}>
          {leftToRight(code)}
        </Text>
      )}
    </ReadAsOne>
  );
}

const styles = createStyles(({ colors }) => ({
  ground: { alignItems: 'center', gap: 6, paddingVertical: 8, backgroundColor: colors.white },
  onCard: { borderRadius: 6, overflow: 'hidden' },
  bars: { maxWidth: '100%' },
  number: { letterSpacing: 4 },
}));
