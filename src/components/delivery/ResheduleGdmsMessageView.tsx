import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { Text } from '../text/Text';

/** Whether the message goes on behind its title or below it. */
const LayoutType = { subTitle: 'subTitle', inline: 'inline' } as const;
type LayoutType = (typeof LayoutType)[keyof typeof LayoutType];

const SEPARATORS: Record<LayoutType, string> = { subTitle: '\n', inline: ' ' };

interface Props {
  titleMessage?: string;
  message: string;
  layoutType?: LayoutType;
  icon?: PictureSource;
  boxContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
}

/** When large items come is agreed on later, or again. */
export const ResheduleGdmsMessageView = ({
  titleMessage = '',
  message,
  layoutType = LayoutType.inline,
  icon = Images.rescheduleTruck,
  boxContainerStyle,
  titleStyle,
  detailTextStyle,
}: Props) => (
  <View style={[styles.box, boxContainerStyle]}>
    <Picture source={icon} resizeMode="contain" style={styles.icon} testID="rescheduleTruckImage" />
    <Text type="small" style={[styles.text, detailTextStyle]}>
      {titleMessage !== '' && (
        <Text textType="bold" style={titleStyle}>
          {titleMessage + SEPARATORS[layoutType]}
        </Text>
      )}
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
    backgroundColor: colors.yellowLight,
  },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
}));
