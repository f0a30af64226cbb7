import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { Order } from '@/features/orders/models/Order';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { GA } from '@/utils/AppConstants';
import { OnlineOrders } from '../components/OnlineOrders';
import { PurchaseHistoryTabs } from '../components/PurchaseHistoryTabs';
import { InStorePurchaseList } from '../receipts/InStorePurchaseList';
import { useOrderHelp } from '../useOrderHelp';

/** What the shopper has bought. */
export function OrderHistoryScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const hasStores = ConfigHelper.getInstorDefaultValueStatus();
  const [isOnline, setOnline] = useState(true);
  useEffect(() => {
    const names = isHybris ? [GA.myOrderHistory, GA.checkingOrders] : [GA.myOrderHistory];
    for (const ga of names) {
      AnalyticsServiceHelper.trackScreenName({ ga, ...(isHybris && { screen_class: 'OrderHistoryScreen' }) });
    }
  }, []);
  const shown = useRef<readonly Order[]>([]);
  const help = useOrderHelp({ orders: () => shown.current });
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={t('myAccount:purchaseHistory')}
        displayBackArrow
        onBackPress={goBack}
        renderRight={help.button}
      />
      {hasStores && <PurchaseHistoryTabs isOnline={isOnline} onChange={setOnline} />}
      {isOnline ? <OnlineOrders shown={shown} /> : <InStorePurchaseList />}
      {help.sheet}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
