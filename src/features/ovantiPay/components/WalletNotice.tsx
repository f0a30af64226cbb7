import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';

interface Props {
  picture: ImageName;
  text: string;
  testID?: string;
}

/** Why there is nothing to see. */
export const WalletNotice = ({ picture, text, testID }: Props) => (
  <View style={styles.middle} testID={testID}>
    <Picture source={Images[picture]} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  middle: { alignItems: 'center', gap: 12, padding: 32 },
  picture: { width: 140, height: 140 },
  text: { textAlign: 'center', color: colors.gray },
}));
