import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  picture?: PictureSource;
  title: string;
  note?: string;
  amount: number;
  onPress?: () => void;
  testID?: string;
}

/** A wallet amount that is pending or will expire. */
export const CreditRow = ({ picture, title, note, amount, onPress, testID }: Props) => (
  <Touchable onPress={onPress} style={styles.row} testID={testID}>
    {picture && <Picture source={picture} resizeMode="contain" style={styles.logo} />}
    <View style={styles.fill}>
      <Text textType="bold">{title}</Text>
      {note && (
        <Text type="small" isQuiet>
          {note}
        </Text>
      )}
    </View>
    <Text textType="bold">{priceText(amount)}</Text>
  </Touchable>
);

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  logo: { width: 28, height: 28 },
  fill: { flex: 1, gap: 2 },
}));
