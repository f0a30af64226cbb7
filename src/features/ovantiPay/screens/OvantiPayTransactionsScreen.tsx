import { useState } from 'react';
import { View } from 'react-native';
import { PillChoice } from '@/components/button/PillChoice';
import { PagedList } from '@/components/list/PagedList';
import { EmptyState } from '@/components/state/EmptyState';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { MovementRow } from '../components/MovementRow';
import { movementDetails } from '../components/movementDetails';
import { type SheetContent, WalletSheet } from '../components/WalletSheet';
import { idOfMovement, useHistory } from '../useHistory';

const YEAR = '12';

/** All movements of the time that the shopper chooses. */
export function OvantiPayTransactionsScreen() {
  const { t } = useTranslation();
  const [months, setMonths] = useState(YEAR);
  const [sheet, setSheet] = useState<SheetContent>();
  const list = useHistory(Number(months));
  const periods = Object.entries(ConfigHelper.getOvantiTransactionFilters());
  return (
    <ToolbarPage title={t('ovantiPayWallet:transactions')} isGrey>
      <View style={styles.filter}>
        <PillChoice
          choices={periods.map(([value, title]) => ({ value, title }))}
          value={months}
          onChange={setMonths}
          testID="transactionFilters"
          pillTestID="months_"
        />
      </View>
      <View style={styles.fill}>
        <PagedList
          list={list}
          idOf={idOfMovement}
          renderItem={(movement) => (
            <MovementRow movement={movement} onPress={() => setSheet(movementDetails(movement))} />
          )}
          empty={
            <EmptyState
              picture={Images.ovantiPayEmptyTransactions}
              title={t(months === YEAR ? 'ovantiPayWallet:emptyHere' : 'ovantiPayWallet:emptyForFilter')}
              testID="emptyHere"
            />
          }
          testID="walletHistory"
        />
      </View>
      <WalletSheet content={sheet} onClose={() => setSheet(undefined)} />
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  filter: { paddingVertical: 12 },
  fill: { flex: 1 },
}));
