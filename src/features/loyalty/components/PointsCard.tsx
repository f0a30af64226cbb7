import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  /** The programme's logo. */
  picture?: PictureSource;
  children: ReactNode;
  /** Distance between the texts. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Texts about points, beside the programme's logo. */
export const PointsCard = ({ picture = Images.ovantiIconNew, children, gap = 4, style, testID }: Props) => (
  <View style={[styles.card, style]} testID={testID}>
    <Picture source={picture} resizeMode="contain" style={styles.sign} />
    <View style={[styles.words, { gap }]}>{children}</View>
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  card: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
  sign: { width: 36, height: 36 },
  words: { flex: 1 },
}));
