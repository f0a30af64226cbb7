import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { TextSize, TextWeight } from '@/components/text/textLook';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { StyleUtils } from '@/theme/StyleUtils';
import { theme } from '@/theme/theme';

interface Props {
  title?: string;
  description?: string;
  image?: PictureSource;
  /** A glyph of the icon font. */
  icon?: string;
  iconSize?: number;
  index?: number;
  titleType?: TextSize;
  descType?: TextSize;
  textType?: TextWeight;
  /** Takes the place of the tile's own. */
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

/** A reason to shop here, with its icon. Missing parts are left out. */
export function USPTile({
  title,
  description,
  image,
  icon,
  iconSize = 40,
  index = 0,
  titleType = 'large',
  descType = 'regular',
  textType = 'normal',
  containerStyle,
  titleStyle,
  descStyle,
  iconStyle,
  imageStyle,
  textContainerStyle,
}: Props) {
  return (
    <View style={containerStyle ?? styles.tile}>
      {icon && (
        <FontIcon
          name={icon}
          size={iconSize}
          color={theme.colors.primaryColor}
          style={iconStyle}
          testID="iconUSP"
        />
      )}
      {image && (
        <Picture
          source={image}
          resizeMode="contain"
          style={[styles.image, imageStyle]}
          testID={`imgUSP${index}`}
        />
      )}
      <View style={[styles.words, textContainerStyle]}>
        {title && (
          <Text
            type={titleType}
            textType={textType}
            style={[styles.title, titleStyle]}
            testID={`tTitle_${index}`}
          >
            {title}
          </Text>
        )}
        {description && (
          <Text type={descType} style={[styles.description, descStyle]} testID={`tDescription_${index}`}>
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    paddingHorizontal: StyleUtils.widthPercentage(4),
    marginVertical: StyleUtils.widthPercentage(3),
  },
  image: { width: 56, height: 56 },
  words: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingVertical: StyleUtils.widthPercentage(1),
    marginStart: 16,
  },
  title: { color: colors.jaguar, marginBottom: 4 },
  description: { color: colors.slateGray, lineHeight: 20 },
}));
