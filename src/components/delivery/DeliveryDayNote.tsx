import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { Text } from '../text/Text';

/** Separators between title and message: a new line, or a space. */
const SEPARATORS = { subTitle: '\n', inline: ' ' };

interface Props {
  titleMessage?: string;
  message: string;
  layoutType?: keyof typeof SEPARATORS;
  icon?: PictureSource;
}

/** A note about the delivery day of large items. */
export const DeliveryDayNote = ({
  titleMessage = '',
  message,
  layoutType = 'inline',
  icon = Images.rescheduleTruck,
}: Props) => (
  <View style={styles.box}>
    <Picture source={icon} resizeMode="contain" style={styles.icon} testID="rescheduleTruckImage" />
    <Text type="small" style={styles.text}>
      {titleMessage !== '' && <Text textType="bold">{titleMessage + SEPARATORS[layoutType]}</Text>}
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
