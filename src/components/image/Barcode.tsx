import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { createStyles } from '@/theme/createStyles';
import { StringUtils } from '@/utils/StringUtils';
import { Text } from '../text/Text';
import { ReadAsOne } from '../wrappers/ReadAsOne';
import { barcodeBars } from './barcodeBars';

interface Props {
  code: string;
  /** Follows the code in the bars but not in the printed text. Readers of membership cards look for it. */
  suffix?: string;
  /** Printed below the bars in place of the code. */
  displayString?: string;
  hideBarcodeNumber?: boolean;
  shouldDisplayNewBarcode?: boolean;
  use2XWidth?: boolean;
  /** Fits a card with little room. */
  isLandingPage?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Height of the bars, and width of the thinnest one. */
function sizeOf({ isLandingPage, shouldDisplayNewBarcode, use2XWidth }: Props): [number, number] {
  if (isLandingPage) return [29, 1.65];
  if (shouldDisplayNewBarcode) return [30, 1.4];
  return [32, use2XWidth ? 2 : 1.75];
}

/** A Code 128 that a till's reader takes from the screen; nothing where the code has letters that it cannot say. */
export function Barcode(props: Props) {
  const { code, suffix = 'VO', displayString = code, hideBarcodeNumber = false, style, testID } = props;
  const bars = useMemo(() => (code ? barcodeBars(code + suffix) : undefined), [code, suffix]);
  if (!bars) return null;
  const [height, module] = sizeOf(props);
  const drawn = bars.dark.map(({ from, width }) => `M${from} 0h${width}v1h-${width}z`).join('');
  return (
    <ReadAsOne
      role="img"
      aria-label={displayString}
      style={[styles.ground, props.isLandingPage && styles.onCard, style]}
      testID={testID}
    >
      <View style={[styles.bars, { height, width: bars.width * module }]}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${bars.width} 1`} preserveAspectRatio="none">
          <Path d={drawn} fill="#000000" />
        </Svg>
      </View>
      {!hideBarcodeNumber && (
        <Text type="small" style={styles.number}>
          {StringUtils.getLTRUnicodeEmbededText(displayString)}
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
