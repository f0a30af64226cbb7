import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  icon: PictureSource;
  title: string;
  text: string;
}

/** Draws nothing without a text. */
export function PickUpRow({ icon, title, text }: Props) {
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Picture source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text type="small" textType="bold">
          {title}
        </Text>
        <Text type="small">{text}</Text>
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 12, alignItems: 'center' },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
}));
