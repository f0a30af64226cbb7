import { useState } from 'react';
import { View } from 'react-native';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { Text } from '@/components/text/Text';
import { fetchPartnerBanks } from '@/features/product/services/partnerBanks';
import { useTranslation } from '@/i18n/useTranslation';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';

/** Monthly payments by bank, with their cost. */
export function BankPlans() {
  const { t } = useTranslation();
  const { data: banks = [], error, reload } = usePageData(fetchPartnerBanks);
  const [pressedCode, setPressedCode] = useState('');
  if (error) return <ErrorRetryView onPress={reload} />;
  // A single bank needs no choice.
  const chosenCode = banks.length === 1 ? banks[0].code : pressedCode;
  const interestOf = (rate?: number): string => {
    if (rate === undefined) return '';
    return rate > 0 ? t('discovery:perYear', { rate }) : t('discovery:noInterest');
  };
  const plans = banks.find(({ code }) => code === chosenCode)?.plans ?? [];
  return (
    <View style={styles.block}>
      <Text textType="bold" testID="txtChooseCard">
        {t('discovery:chooseCreditCard')}
      </Text>
      <PickerDropdown
        data={banks.map(({ code, name }) => ({ value: code, label: name }))}
        value={chosenCode}
        placeholder={t('discovery:bankName')}
        onDonePress={(code) => setPressedCode(String(code))}
        testID="bank"
      />
      {plans.length > 0 && (
        <View role="table">
          <View role="row" style={styles.row} testID="viwListHeader">
            <Text textType="bold" testID="txtDuration">
              {t('discovery:duration')}
            </Text>
            <Text textType="bold" testID="txtInterest">
              {t('discovery:interest')}
            </Text>
          </View>
          {plans.map(({ months, rate }, at) => (
            <View
              key={months}
              role="row"
              style={[styles.row, at % 2 === 0 && styles.even]}
              testID="txtListContainer"
            >
              <Text testID="txtTenure">{t('discovery:months', { count: months })}</Text>
              <Text testID="txtRate">{interestOf(rate)}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 14 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 6,
  },
  even: { backgroundColor: colors.snow },
}));
