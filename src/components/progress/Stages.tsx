import { StyleSheet, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Text } from '../text/Text';

interface Props {
  labels: readonly string[];
  /** The stage where the shopper is, counted from 0. */
  at: number;
}

/** The named stages of a process, each with a line from the previous one. */
export function Stages({ labels, at }: Props) {
  const { emerald, coolGrayTwo, white } = theme.colors;
  return (
    <View style={styles.row} testID="stages">
      {labels.map((label, place) => {
        const isReached = place <= at;
        const borderColor = isReached ? emerald : coolGrayTwo;
        return (
          <View key={label} style={styles.stage} aria-current={place === at ? 'step' : undefined}>
            <View style={styles.way}>
              <View style={[styles.line, { backgroundColor: borderColor, borderColor }]} />
              <View style={[styles.mark, { borderColor, backgroundColor: isReached ? emerald : white }]} />
            </View>
            <Text type="small" textType={isReached ? 'bold' : 'regular'}>
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  stage: { alignItems: 'center', gap: 6 },
  way: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 56, height: 2, borderWidth: StyleSheet.hairlineWidth },
  mark: { width: 16, height: 16, borderRadius: 8, borderWidth: 3, marginStart: 1 },
}));
