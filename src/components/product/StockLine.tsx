import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';

interface Props {
  /** An empty text keeps the space for a later one. */
  note?: string;
  isNoteUrgent?: boolean;
}

/** Remaining stock of the choice. */
export const StockLine = ({ note, isNoteUrgent = false }: Props) =>
  note === undefined ? null : (
    <Text type="small" style={isNoteUrgent ? styles.urgent : styles.note} testID="txtQuantityMessage">
      {note || '\u00A0'}
    </Text>
  );

const styles = createStyles(({ colors }) => ({
  note: { color: colors.green },
  urgent: { color: colors.orange },
}));
