import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  icon: PictureSource;
  title: string;
  text: string;
  style?: StyleProp<ViewStyle>;
  textContainer?: StyleProp<ViewStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

/** Draws nothing without a text. */
export function PickUpRow({ icon, title, text, style, textContainer, iconContainer }: Props) {
  if (!text) return null;
  return (
    <View style={[styles.row, style]}>
      <View style={iconContainer}>
        <Picture source={icon} style={styles.icon} />
      </View>
      <View style={[styles.texts, textContainer]}>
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
