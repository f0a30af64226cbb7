import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';

interface Props extends Omit<ViewProps, 'style'> {
  title?: string;
  selected?: boolean;
  hideLabel?: boolean;
  titleTextType?: TextWeight;
  textStyle?: StyleProp<TextStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  /** Replaces the container's style while selected. */
  selectedRadioContainerStyle?: StyleProp<ViewStyle>;
  /** Picture at the end while selected. */
  image?: PictureSource;
  imageWidth?: number;
  imageHeight?: number;
  imageStyle?: StyleProp<ImageStyle>;
}

export const RadioImageButton = ({
  title = '',
  selected = false,
  hideLabel = false,
  titleTextType = 'normal',
  textStyle,
  radioContainerStyle,
  selectedRadioContainerStyle,
  image,
  imageWidth = 25,
  imageHeight = 25,
  imageStyle,
  ...view
}: Props) => (
  <View
    testID="vRadioButton"
    {...view}
    style={[
      styles.row,
      selected ? (selectedRadioContainerStyle ?? radioContainerStyle) : radioContainerStyle,
    ]}
  >
    {!hideLabel && (
      <Text type="regular" textType={titleTextType} style={[styles.title, textStyle]}>
        {title}
      </Text>
    )}
    {selected && image && (
      <Picture
        source={image}
        resizeMode="contain"
        style={[styles.image, { width: imageWidth, height: imageHeight }, imageStyle]}
        testID="imgSubscribeCheckMark"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  image: { marginEnd: 10 },
});
