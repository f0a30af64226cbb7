import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { factLine } from '@/i18n/wordList';
import { createStyles } from '@/theme/createStyles';
import { lessText, moreText } from '@/utils/priceText';
import type { IndividualTransaction } from '../models/walletHistory';

interface Props {
  movement: IndividualTransaction;
  onPress?: () => void;
}

/** A transaction of the wallet, with its date and amount. */
export function MovementRow({ movement, onPress }: Props) {
  const { t } = useTranslation();
  const { isSpent, unsignedAmount, formattedOrderNumber, formattedTransactionDate } = movement;
  return (
    <Touchable onPress={onPress} style={styles.row} testID="walletMovement">
      <View style={styles.fill}>
        <Text textType="bold">{t(isSpent ? 'ovantiPayWallet:moneyOut' : 'ovantiPayWallet:moneyIn')}</Text>
        <Text type="small" isQuiet>
          {factLine([formattedTransactionDate, formattedOrderNumber])}
        </Text>
      </View>
      <Text textType="bold" style={!isSpent && styles.received}>
        {isSpent ? lessText(unsignedAmount) : moreText(unsignedAmount)}
      </Text>
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.veryLightGray,
  },
  fill: { flex: 1, gap: 2 },
  received: { color: colors.emerald },
}));
