import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

interface Props {
  title: string;
  subtitle?: string;
  showBorder?: boolean;
}

/** Explains why a product can't be paid at the door. */
export const CodRestrictionNotice = ({ title, subtitle = '', showBorder = true }: Props) =>
  subtitle.trim() === '' ? null : (
    <View style={[styles.box, showBorder && styles.framed]} testID="codNotice">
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
  framed: {
    padding: 16,
    borderWidth: designTokenUtils.getCoreToken('border', 100),
    borderColor: designTokenUtils.getBorderColor('default'),
  },
  picture: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  subtitle: { color: colors.gray },
}));
