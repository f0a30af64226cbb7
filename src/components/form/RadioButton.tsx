import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Text } from '../text/Text';

interface Props {
  title?: string;
  selected?: boolean;
  /** Fits a payment tile, whose own edge shows the choice. */
  isPaymentTile?: boolean;
}

/** A radio mark with its text. The parent handles presses and sets the accessibility role. */
export function RadioButton({ title, selected = false, isPaymentTile = false }: Props) {
  const isTokenDesign = useTokenDesign();
  const { aquaTwo, lightGrayTwo } = theme.colors;
  const { getBackgroundColor, getBorderColor } = designTokenUtils;
  const mark = isTokenDesign ? getBackgroundColor('selected') : aquaTwo;
  const frame = isTokenDesign ? getBorderColor('bold') : lightGrayTwo;

  return (
    <View testID="vRadioButton" style={styles.row}>
      <View style={[styles.circle, { borderColor: selected ? mark : frame }, isPaymentTile && styles.thin]}>
        {selected && <View style={[styles.dot, { backgroundColor: mark }]} />}
      </View>
      {title && (
        <Text type="regular" style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  thin: { borderWidth: 1.5 },
  title: { flexShrink: 1 },
}));
