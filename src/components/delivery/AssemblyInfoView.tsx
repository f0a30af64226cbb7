import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { Text } from '../text/Text';

interface Props {
  message?: string;
  boxContainerStyle?: StyleProp<ViewStyle>;
}

/** Who puts furniture together. */
export const AssemblyInfoView = ({ message = '', boxContainerStyle }: Props) =>
  message ? (
    <View style={[styles.box, boxContainerStyle]}>
      <Picture source={Images.deliveryAssembly} style={styles.icon} testID="assemblyImage" />
      <Text type="small" style={styles.text}>
        {message}
      </Text>
    </View>
  ) : null;

const styles = createStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
}));
