import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { DateUtil } from '@/utils/DateUtil';
import { AccountPage } from '../components/AccountPage';
import { credit } from '../services/credit';
import { useOwnData } from '../useOwnData';

/** What the shop owes the shopper, and how that came about. */
export function MyCreditScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [months, setMonths] = useState(1);
  const balance = useOwnData(credit.balance);
  const history = useOwnData(useCallback(() => credit.history(months), [months]));
  const periods = [
    { value: 1, label: t('myAccount:last30days') },
    { value: 3, label: t('myAccount:last90days') },
    { value: 6, label: t('myAccount:last6Months') },
    { value: 12, label: t('myAccount:last12Months') },
  ];
  return (
    <AccountPage title={t('myAccount:myCredit')} onBackPress={navigation.goBack}>
      <StateAwareComponent
        error={balance.error}
        onErrorPress={balance.reload}
        loading={balance.isLoading}
        renderComponent={
          <>
            <View style={[styles.card, styles.row]}>
              <Text>{t('myAccount:currentCredit')}</Text>
              <Text type="large" textType="bold" testID="txtCredit">
                {balance.data}
              </Text>
            </View>
            {credit.hasHistory && (
              <View style={styles.card}>
                <PickerDropdown
                  data={periods}
                  value={months}
                  onDonePress={(value) => setMonths(Number(value))}
                />
                <StateAwareComponent
                  error={history.error}
                  onErrorPress={history.reload}
                  loading={history.isLoading}
                  empty={history.data?.length === 0}
                  emptyText={t('myAccount:noCreditHistory')}
                  renderComponent={history.data?.map(({ id, date, isSpent, amount }) => (
                    <View key={id} style={styles.row}>
                      <View>
                        <Text>{t(isSpent ? 'myAccount:creditSpent' : 'myAccount:creditReceived')}</Text>
                        <Text type="small" style={styles.quiet}>
                          {DateUtil.getMonthFormat(date)}
                        </Text>
                      </View>
                      <Text textType="bold" style={!isSpent && styles.received}>
                        {`\u2066${isSpent ? '−' : '+'} ${amount}\u2069`}
                      </Text>
                    </View>
                  ))}
                />
              </View>
            )}
          </>
        }
      />
    </AccountPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    marginHorizontal: layout.screenPadding,
    padding: 16,
    gap: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  quiet: { color: colors.gray },
  received: { color: colors.emerald },
}));
