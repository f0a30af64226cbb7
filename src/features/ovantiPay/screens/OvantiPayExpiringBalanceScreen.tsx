import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { NothingYet } from '@/components/state/NothingYet';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { DateUtil } from '@/utils/DateUtil';
import { CreditRow } from '../components/CreditRow';
import { WalletPage } from '../components/WalletPage';
import type { ExpiringIndividualTransaction } from '../models/OvantiPayBalance';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';

const YEAR = 365;

/** Credits that will expire, the next one first. */
export function OvantiPayExpiringBalanceScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const balance = useSelector(OvantiPaySelector.getOvantiExpiringBalance);
  const error = useSelector(OvantiPaySelector.getOvantiExpiringBalanceError);
  const load = () => dispatch(OvantiPayActions.getOvantiExpiringBalance(YEAR));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens.
  useEffect(() => {
    load();
  }, []);
  const months = balance?.walletExpiryDetails ?? [];
  const placeOf = ({ sites, cashback }: ExpiringIndividualTransaction): string => {
    if (sites.length === 1) {
      const concept = ConceptUtils.getConceptName(sites[0].conceptCode);
      return t('ovantiPayWallet:validOnConcept', { concept });
    }
    const isOnlineOnly = cashback && !ConfigHelper.isCashbackInstoreEnabled();
    return isOnlineOnly && sites.length > 1 ? t('ovantiPayWallet:validAllBrandsOnlineOnly') : '';
  };
  return (
    <WalletPage title={t('ovantiPayWallet:expiringBalance')}>
      <StateAwareComponent
        error={balance ? '' : error}
        onErrorPress={load}
        loading={!balance}
        renderLoading={<ListSkeleton />}
        empty={months.length === 0}
        renderEmpty={
          <NothingYet picture={Images.ovantiPayEmptyTransactions} title={t('ovantiPayWallet:noExpiry')} />
        }
        renderComponent={
          <ScrollView contentContainerStyle={styles.content}>
            {months.flatMap(({ references }) =>
              references.map((credit) => (
                <CreditRow
                  key={credit.walletReferenceId}
                  title={DateUtil.getMonthFormat(credit.expirationDate)}
                  note={placeOf(credit)}
                  amount={credit.amount}
                  testID="expiringCredit"
                />
              )),
            )}
            <Text type="small" style={styles.quiet}>
              {`${t('ovantiPayWallet:expiryInfoPoint1')} ${t('ovantiPayWallet:expiryInfoPoint2')}`}
            </Text>
          </ScrollView>
        }
      />
    </WalletPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { gap: 10, padding: layout.screenPadding },
  quiet: { color: colors.gray },
}));
