import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Places to spend the balance, while stores don't take all of it. */
export function SpendingEligibilityView({ onHowItWorksTap }: { onHowItWorksTap: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row} testID="spendingEligibility">
      <Text type="small" style={styles.text}>
        {t('ovantiPayWallet:whereToSpend')}
      </Text>
      <Button
        type="link"
        size="small"
        title={t('ovantiPayWallet:about')}
        onPress={onHowItWorksTap}
        testIdButton="btnSpendingInfo"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: layout.screenPadding },
  text: { flex: 1, color: colors.gray },
}));
