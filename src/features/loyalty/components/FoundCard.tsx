import { View } from 'react-native';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { leftToRight } from '@/utils/leftToRight';

interface Props {
  holder?: string;
  cardNumber?: string;
}

/** Hides all but the last digits of a card number, and writes it in groups of four. */
const maskCardNumber = (number: string): string =>
  number
    .replace(/\d(?=\d{4})/g, '•')
    .replace(/\s+/g, '')
    .replace(/(.{4})(?=.)/g, '$1 ');

/** Card of a membership that was found for the shopper. */
export const FoundCard = ({ holder = '', cardNumber = '' }: Props) => (
  <LinearGradient colors={theme.colors.platinumTierGradient} towards="end" style={styles.card}>
    <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
    <View>
      <Text textType="bold" style={styles.ink}>
        {holder}
      </Text>
      {cardNumber !== '' && <Text style={styles.ink}>{leftToRight(maskCardNumber(cardNumber))}</Text>}
    </View>
  </LinearGradient>
);

const styles = createStyles(({ colors }) => ({
  card: { borderRadius: 14, padding: 16, gap: 28 },
  coin: { width: 36, height: 36, alignSelf: 'flex-end' },
  ink: { color: colors.white },
}));
