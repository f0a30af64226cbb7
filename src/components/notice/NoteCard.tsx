import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as Source } from '@/theme/images/Picture';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  title?: string;
  /** Puts the message below the title instead of behind it. */
  isBelow?: boolean;
  message: string;
  /** Picture of the note's subject. */
  picture?: Source;
  /** Draws a yellow box, for notes about the delivery day. */
  isAboutDay?: boolean;
}

/** A note in a box of its own. */
export const NoteCard = ({ title, isBelow = false, message, picture, isAboutDay = false }: Props) => (
  <View style={[styles.box, isAboutDay && styles.day]}>
    {picture ? (
      <Picture
        source={picture}
        style={styles.picture}
        testID={isAboutDay ? 'rescheduleTruckImage' : 'assemblyImage'}
      />
    ) : (
      <FontIcon name="Info-circle" size={24} />
    )}
    <Text type="small" style={styles.text}>
      {title && <Text textType="bold">{title + (isBelow ? '\n' : ' ')}</Text>}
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
  day: { backgroundColor: colors.yellowLight },
  picture: { width: 24, height: 24 },
  text: { flex: 1 },
}));
