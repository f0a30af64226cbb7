import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import type { PictureProps, PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Image } from '../image/Image';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import type { TextSize, TextWeight } from '../text/textLook';

interface IconPart {
  type: 'icon';
  iconName: string;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<TextStyle>;
}

interface ImagePart {
  type: 'image';
  /** Same as `imageSource`: callers use both names. */
  source?: PictureSource;
  imageSource?: PictureSource;
  imagePrefix?: string;
  resizeMode?: PictureProps['resizeMode'];
  fixedAxis?: 'height';
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

interface TextPart {
  type?: 'text';
  text?: string;
  subTitle?: string;
  textType?: TextWeight;
  fontSizeType?: TextSize;
  style?: StyleProp<TextStyle>;
}

/** Icon, picture or text at either end of a row. */
export type RowPartProps = IconPart | ImagePart | TextPart;

export function RowPart(part: RowPartProps) {
  if (part.type === 'icon') {
    const { iconName, iconSize = 20, iconColor = theme.colors.gray, style } = part;
    return <FontIcon name={iconName} size={iconSize} color={iconColor} style={style} />;
  }
  if (part.type === 'image') {
    const { source, imageSource = source, imagePrefix, width = 24, height = 24, style, ...fit } = part;
    return (
      <Image
        source={imageSource}
        prefix={imagePrefix}
        resizeMode={fit.resizeMode ?? 'contain'}
        fixedAxis={fit.fixedAxis}
        {...{ width, height, style }}
      />
    );
  }
  const { text, subTitle, textType, fontSizeType, style } = part;
  return (
    <View style={styles.texts}>
      {Boolean(text) && (
        <Text type={fontSizeType} textType={textType} style={[styles.text, style]}>
          {text}
        </Text>
      )}
      {Boolean(subTitle) && (
        <Text type="small" style={styles.text}>
          {subTitle}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  texts: { alignItems: 'flex-end', flexShrink: 1 },
  text: { color: colors.gray },
}));
