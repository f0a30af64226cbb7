import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';

interface Props {
  note?: string;
  isNoteUrgent?: boolean;
}

/** How much is left of what is chosen. */
export const StockLine = ({ note, isNoteUrgent = false }: Props) =>
  note ? (
    <Text type="small" style={isNoteUrgent ? styles.urgent : styles.note} testID="txtQuantityMessage">
      {note}
    </Text>
  ) : null;

const styles = createStyles(({ colors }) => ({
  note: { color: colors.green },
  urgent: { color: colors.orange },
}));
