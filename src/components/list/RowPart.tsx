import type { ImageStyle, StyleProp } from 'react-native';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Image } from '../image/Image';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

/** Icon, picture or text at either end of a row. */
export type RowPartProps =
  | { type: 'icon'; iconName: string; iconSize?: number }
  | { type: 'image'; source?: PictureSource; style?: StyleProp<ImageStyle> }
  | { type: 'text'; text: string };

export function RowPart(part: RowPartProps) {
  if (part.type === 'icon') {
    return <FontIcon name={part.iconName} size={part.iconSize ?? 20} color={theme.colors.gray} />;
  }
  if (part.type === 'image') {
    return <Image source={part.source} resizeMode="contain" width={24} height={24} style={part.style} />;
  }
  return <Text style={styles.text}>{part.text}</Text>;
}

const styles = createStyles(({ colors }) => ({ text: { color: colors.gray } }));
