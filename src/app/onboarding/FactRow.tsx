import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as PictureFile } from '@/theme/images/Picture';
import { theme } from '@/theme/theme';

interface Props {
  icon: PictureFile;
  text: string;
}

/** An advantage in one line. */
export const FactRow = ({ icon, text }: Props) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Picture source={icon} resizeMode="contain" tintColor={theme.colors.brandColor} style={styles.icon} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 8,
    marginHorizontal: 20,
    marginVertical: 6,
    minHeight: 54,
  },
  circle: {
    width: 34,
    height: 34,
    margin: 10,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandTint,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, color: colors.jaguar, marginEnd: 12 },
}));
