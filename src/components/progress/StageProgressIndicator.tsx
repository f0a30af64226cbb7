import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';

interface Props {
  color: string;
  width?: number;
  /** A stage that has been reached. */
  isEnd?: boolean;
  image?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  linearProgressStyle?: StyleProp<ViewStyle>;
  outerCircleStyle?: StyleProp<ViewStyle>;
}

/** A stage's mark, with the line that leads to it. */
export const StageProgressIndicator = ({
  color,
  width = 56,
  isEnd = false,
  image,
  imageStyle,
  linearProgressStyle,
  outerCircleStyle,
}: Props) => (
  <View style={styles.row}>
    <View style={[styles.line, { width, backgroundColor: color, borderColor: color }, linearProgressStyle]} />
    <View
      style={[
        styles.mark,
        { borderColor: color, backgroundColor: isEnd ? color : '#FFFFFF' },
        outerCircleStyle,
      ]}
    >
      {isEnd && image && <Picture source={image} resizeMode="contain" style={[styles.image, imageStyle]} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { height: 2, borderWidth: StyleSheet.hairlineWidth },
  mark: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    marginStart: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: 8, height: 8 },
});
