import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Text } from '../text/Text';
import { StageProgressIndicator } from './StageProgressIndicator';

interface Props {
  labels: readonly string[];
  /** The stage where the shopper is, counted from 0. */
  at: number;
}

/** The few stages of a way, by name. */
export function Stages({ labels, at }: Props) {
  const { emerald, coolGrayTwo } = theme.colors;
  return (
    <View style={styles.row} testID="stages">
      {labels.map((label, place) => {
        const isReached = place <= at;
        return (
          <View key={label} style={styles.stage} aria-current={place === at ? 'step' : undefined}>
            <StageProgressIndicator color={isReached ? emerald : coolGrayTwo} isEnd={isReached} />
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
}));
