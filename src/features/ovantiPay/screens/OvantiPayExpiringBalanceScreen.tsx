import { EmptyState } from '@/components/state/EmptyState';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { readModel } from '@/models/model';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { ScrollView } from '@/platform/ScrollView';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { DateUtil } from '@/utils/DateUtil';
import { momentOf } from '@/utils/dates';
import { CreditRow } from '../components/CreditRow';
import { type ExpiringIndividualTransaction, OvantiPayBalance } from '../models/OvantiPayBalance';
import { WalletService } from '../services/WalletService';

const YEAR = 365;
const load = async () => readModel(OvantiPayBalance, await WalletService.expiring(YEAR));

/** Credits that will expire, the next one first. */
export function OvantiPayExpiringBalanceScreen() {
  const { t } = useTranslation();
  const { data, progress } = usePageData(load);
  const credits = (data?.walletExpiryDetails ?? [])
    .flatMap(({ references }) => references)
    .sort((one, other) => momentOf(one.expirationDate) - momentOf(other.expirationDate));
  const placeOf = ({ sites, cashback }: ExpiringIndividualTransaction): string => {
    // Other credit holds at every brand.
    if (!cashback) return '';
    if (sites.length === 1) {
      const concept = ConceptUtils.getConceptName(sites[0].conceptCode);
      return t('ovantiPayWallet:validOnConcept', { concept });
    }
    const isOnlineOnly = !ConfigHelper.isCashbackInstoreEnabled();
    return isOnlineOnly && sites.length > 1 ? t('ovantiPayWallet:validAllBrandsOnlineOnly') : '';
  };
  return (
    <ToolbarPage title={t('ovantiPayWallet:expiringBalance')} isGrey>
      <StateAwareComponent
        {...progress}
        renderLoading={<ListSkeleton />}
        empty={credits.length === 0}
        renderEmpty={
          <EmptyState picture={Images.ovantiPayEmptyTransactions} title={t('ovantiPayWallet:noExpiry')} />
        }
        renderComponent={
          <ScrollView contentContainerStyle={styles.content}>
            {credits.map((credit, at) => (
              <CreditRow
                key={at}
                title={DateUtil.dayMonthYear(credit.expirationDate)}
                note={placeOf(credit)}
                amount={credit.amount}
                testID="expiringCredit"
              />
            ))}
            <Text type="small" isQuiet>
              {`${t('ovantiPayWallet:expiryInfoPoint1')} ${t('ovantiPayWallet:expiryInfoPoint2')}`}
            </Text>
          </ScrollView>
        }
      />
    </ToolbarPage>
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 10, padding: layout.screenPadding },
}));
