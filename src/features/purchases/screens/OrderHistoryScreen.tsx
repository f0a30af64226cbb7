import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { anyTouchProps } from '@/components/modal/anyTouchProps';
import { useShownOnce } from '@/components/modal/useShownOnce';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { Order } from '@/features/orders/models/Order';
import { RateExperienceModal } from '@/features/orders/ratings/RateExperienceModal';
import type { DeliveryToRate } from '@/features/orders/ratings/RatingTypes';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { isHybris } from '@/root';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';
import { OnlineOrders } from '../components/OnlineOrders';
import { PurchaseHistoryTabs } from '../components/PurchaseHistoryTabs';
import { useOrderHelp } from '../help/useOrderHelp';
import { useInboxRating } from '../rating/useInboxRating';
import { useLinkedRating } from '../rating/useLinkedRating';
import { InStorePurchaseList } from '../receipts/InStorePurchaseList';
import { useTrackingCardsEnabled } from '../tracking/useTrackingCardsEnabled';

/** Purchases in the app, on the web and in stores. */
export function OrderHistoryScreen() {
  const { t } = useTranslation();
  const hasStores = ConfigHelper.hasStorePurchases();
  const [isOnline, setOnline] = useState(true);
  useEffect(() => {
    const names = isHybris ? ['My Order History', 'Checking Orders'] : ['My Order History'];
    for (const ga of names) {
      AnalyticsServiceHelper.trackScreenName({ ga, ...(isHybris && { screen_class: 'OrderHistoryScreen' }) });
    }
  }, []);
  const [orders, setOrders] = useState<readonly Order[]>([]);
  const help = useOrderHelp({ orders });
  // Held here, because the list is mounted anew when the shopper comes back from the store tab.
  const [deliveryToRate, setDeliveryToRate] = useState<DeliveryToRate>();
  const hasRatingLink = useLinkedRating(setDeliveryToRate);
  useInboxRating(orders, useTrackingCardsEnabled() && !hasRatingLink, setDeliveryToRate);
  // The hint covers the periods, which shoppers without recent orders need first.
  const [isHinted, hideHint] = useShownOnce(
    LocalStorageKeys.IN_STORE_TOOLTIP_SHOWN,
    hasStores && isOnline && orders.length > 0,
  );
  return (
    <View style={styles.screen} {...anyTouchProps(hideHint)}>
      <ToolbarPage title={t('myAccount:purchaseHistory')} renderRight={help.button} isGrey>
        {hasStores && <PurchaseHistoryTabs isOnline={isOnline} isHinted={isHinted} onChange={setOnline} />}
        {isOnline ? (
          <OnlineOrders onOrdersChange={setOrders} onRate={setDeliveryToRate} />
        ) : (
          <InStorePurchaseList />
        )}
        <RateExperienceModal delivery={deliveryToRate} onClose={() => setDeliveryToRate(undefined)} />
        {help.sheet}
      </ToolbarPage>
    </View>
  );
}

const styles = createStyles(() => ({
  screen: { flex: 1 },
}));
