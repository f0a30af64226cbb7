import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { PagedList } from '@/components/list/PagedList';
import { EmptyState } from '@/components/state/EmptyState';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { MovementRow } from '@/features/ovantiPay/components/MovementRow';
import { idOfMovement, useHistory } from '@/features/ovantiPay/useHistory';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { openPlace } from '../accountMenus';
import { UnreadableHistory } from '../services/CreditTypes';
import { credit } from '../services/credit';

/** Store credit and its history. */
export function MyCreditScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [months, setMonths] = useState(1);
  const balance = usePageData(credit.balance);
  const history = useHistory(months, credit.history);
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: 'My Credit', screen_class: 'MyCreditScreen' });
  }, []);
  const periods = [
    { value: 1, label: t('myAccount:last30days') },
    { value: 3, label: t('myAccount:last90days') },
    { value: 6, label: t('myAccount:last6Months') },
    { value: 12, label: t('myAccount:last12Months') },
  ];
  const terms = {
    title: t('myAccount:termsAndConditions'),
    navigationData: ConfigHelper.getTermsAndConditionsUrl(),
  };
  return (
    <ToolbarPage title={t('myAccount:myCredit')} isGrey>
      <StateAwareComponent
        error={balance.error}
        onErrorPress={() => {
          balance.reload();
          history[1].refresh();
        }}
        loading={balance.isLoading}
        renderLoading={<ListSkeleton />}
        renderComponent={
          <>
            <View style={styles.card}>
              <View style={styles.row}>
                <Text>{t('myAccount:currentCredit')}</Text>
                <Text type="large" textType="bold" testID="txtCredit">
                  {balance.data}
                </Text>
              </View>
              <Button
                type="link"
                size="small"
                title={terms.title}
                containerStyle={styles.link}
                onPress={() => openPlace(terms, navigation)}
                testIdButton="btnCreditTerms"
              />
            </View>
            {!(history[0].error instanceof UnreadableHistory) && (
              <>
                <View style={styles.period}>
                  <PickerDropdown
                    data={periods}
                    value={months}
                    onDonePress={(value) => setMonths(Number(value))}
                  />
                </View>
                <View style={styles.fill}>
                  <PagedList
                    list={history}
                    idOf={idOfMovement}
                    renderItem={(movement) => <MovementRow movement={movement} />}
                    empty={<EmptyState icon="my-credit-menu" title={t('myAccount:noCreditHistory')} />}
                    testID="creditHistory"
                  />
                </View>
              </>
            )}
          </>
        }
      />
    </ToolbarPage>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, margin: layout.screenPadding, gap: 8, alignItems: 'flex-start' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    columnGap: 12,
  },
  link: { paddingHorizontal: 0 },
  period: { marginHorizontal: layout.screenPadding, marginBottom: 12 },
  fill: { flex: 1 },
}));
