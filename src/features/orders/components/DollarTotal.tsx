import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { wayCodes } from '../waysToPay';

interface Props {
  amount: number;
  wayCode?: string;
  style?: StyleProp<ViewStyle>;
}

/** The total in US dollars, for the provider that charges in them. */
export function DollarTotal({ amount, wayCode, style }: Props) {
  const { t } = useTranslation();
  if (wayCode !== wayCodes.PAYPAL || amount <= 0 || ConfigHelper.getCountryCode() === 'in') return null;
  return (
    <View style={[styles.row, style]} testID="totalInDollars">
      <Text style={styles.words}>
        {t('checkOut:totalInUSD')}
        <Text type="small" isQuiet>{` (${t('checkOut:totalInUSDMsg')})`}</Text>
      </Text>
      <Text textType="bold">{`\u2066$${amount.toFixed(2)}\u2069`}</Text>
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 16 },
  words: { flex: 1 },
}));
