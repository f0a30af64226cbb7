import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Progress of a return as a bar and in words. */
export function ReturnProgress({ view }: { view: ReturnView }) {
  const { segments, status, hasFailed, note } = view;
  const { errorRed, emerald } = theme.colors;
  return (
    <View style={styles.progress}>
      <ReadAsOne role="progressbar" aria-label={status} style={styles.bar}>
        {(segments.length > 0 ? segments : (['later'] as const)).map((state, at) => (
          <View key={at} style={[styles.segment, styles[state]]} />
        ))}
      </ReadAsOne>
      {status !== '' && (
        <View style={styles.row}>
          <FontIcon name={hasFailed ? 'cancel' : 'tick'} size={16} color={hasFailed ? errorRed : emerald} />
          <Text textType="bold" style={hasFailed && styles.wrong}>
            {status}
          </Text>
        </View>
      )}
      {note.title + note.text !== '' && (
        <View style={[styles.note, note.isHighlighted && styles.highlighted]}>
          {note.title !== '' && (
            <Text type="small" textType="bold">
              {note.title}
            </Text>
          )}
          {note.text !== '' && <Text type="small">{note.text}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  progress: { gap: 10 },
  bar: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 4, borderRadius: 2 },
  done: { backgroundColor: colors.emerald },
  later: { backgroundColor: colors.veryLightGray },
  failed: { backgroundColor: colors.errorRed },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrong: { color: colors.errorRed },
  note: { gap: 2 },
  highlighted: { padding: 12, borderRadius: 8, backgroundColor: colors.snow },
}));
