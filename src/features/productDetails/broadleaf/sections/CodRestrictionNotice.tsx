import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  title: string;
  subtitle: string;
}

/** Explains why a product can't be paid on delivery. */
export const CodRestrictionNotice = ({ title, subtitle }: Props) => (
  <View style={styles.box} testID="codNotice">
    <Picture source={Images.blockHelperImage} resizeMode="contain" style={styles.picture} />
    <View style={styles.words}>
      <Text textType="bold">{title}</Text>
      <Text type="small" style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  </View>
);

const styles = createStyles(({ colors }) => ({
  box: { flexDirection: 'row', gap: 12, backgroundColor: colors.white },
  picture: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  subtitle: { color: colors.gray },
}));
