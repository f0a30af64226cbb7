import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  index: number;
  image: PictureSource;
  title: string;
  subTitle: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows a feature that an update brought. */
export const NewFeatureTile = ({ index, image, title, subTitle, style }: Props) => (
  <View style={style}>
    <Picture source={image} resizeMode="contain" style={styles.image} testID="imgNewFeatureOnBoardingImage" />
    <Text type="extraLarge" textType="medium" role="heading" style={styles.title} testID={`tTitle${index}`}>
      {title}
    </Text>
    <Text style={styles.subTitle} testID={`tSubtitle${index}`}>
      {subTitle}
    </Text>
  </View>
);

const styles = createStyles(({ colors, viewport }) => ({
  image: { width: viewport.width * 0.78, height: viewport.width * 0.78, alignSelf: 'center' },
  title: { textAlign: 'center', color: colors.jaguar, marginHorizontal: 30 },
  subTitle: { textAlign: 'center', color: colors.gray, marginHorizontal: 20, marginTop: 8 },
}));
