import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  icon: PictureSource;
  title: string;
  text: string;
}

/** Draws nothing without a text. */
function PickUpRow({ icon, title, text }: Props) {
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Picture source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text type="small" textType="bold">
          {title}
        </Text>
        <Text type="small">{text}</Text>
      </View>
    </View>
  );
}

/** The way to the counter for large items. */
export const PickUpDirections = ({ text }: { text: string }) => (
  <PickUpRow icon={Images.direction} title={I18nService.t('checkOut:pickUpDirection')} text={text} />
);

/** The time for collecting large items, below the way to their counter. Draws nothing without a time. */
export const PickUpTime = ({ text, directions = '' }: { text: string; directions?: string }) => (
  <>
    <PickUpDirections text={text && directions} />
    <PickUpRow icon={Images.distance} title={I18nService.t('checkOut:pickupDateAndTime')} text={text} />
  </>
);

const styles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 12, alignItems: 'center' },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
}));
