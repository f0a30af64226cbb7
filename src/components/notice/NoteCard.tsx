import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as Source } from '@/theme/images/Picture';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  message: string;
  /** Picture of the note's subject. */
  picture?: Source;
}

/** A note in a box of its own. */
export const NoteCard = ({ message, picture }: Props) => (
  <View style={styles.box}>
    {picture ? (
      <Picture source={picture} style={styles.picture} testID="assemblyImage" />
    ) : (
      <FontIcon name="Info-circle" size={24} />
    )}
    <Text type="small" style={styles.text}>
      {message}
    </Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
  picture: { width: 24, height: 24 },
  text: { flex: 1 },
}));
