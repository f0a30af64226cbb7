/*
 * Draws the result of saleProgress as a bar with a text beside it, or nothing when that result is
 * undefined. The two run in opposite directions: the bar fills with the pieces sold, while the
 * text names the share that is left. With 2 of 3 sold, the bar stands at step 2 of 3 and the text
 * says 33.
 */
import { View } from 'react-native';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { saleProgress } from './saleProgress';

/** Shows how little of a sale product is left. */
export function TileSaleBar({ progress }: { progress: ReturnType<typeof saleProgress> }) {
  // Called before the early return, because hooks must run in the same order on each render.
  const { t } = useTranslation();
  if (!progress) return null;
  return (
    <View style={styles.row} testID="saleBar">
      <View style={styles.bar}>
        <ProgressBar
          steps={progress.initial}
          step={progress.sold}
          containerBar={styles.track}
          innerbarStyle={styles.fill}
        />
      </View>
      <Text type="small" textType="bold" numberOfLines={1}>
        {t('discovery:saleLeft', { percentage: progress.percentageLeft })}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 20 },
  // Gives way to longer words.
  bar: { flexBasis: '60%', flexShrink: 1 },
  track: { height: 8, borderRadius: 8, backgroundColor: colors.lighterPurple },
  fill: { height: 8, borderRadius: 8, backgroundColor: colors.purple },
}));
