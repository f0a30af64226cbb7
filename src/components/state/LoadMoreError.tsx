import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { Touchable } from '../button/Touchable';
import { Text } from '../text/Text';

interface Props {
  text: string;
  onPress?: () => void;
}

/** At the end of a list whose next page did not come; a press asks for it again. */
export const LoadMoreError = ({ text, onPress }: Props) => (
  <Touchable testID="btnLoadMoreError" onPress={onPress} style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    <Picture source={Images.loadMoreRefresh} style={styles.sign} />
  </Touchable>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  text: { color: colors.gray, flexShrink: 1 },
  sign: { width: 20, height: 20 },
}));
