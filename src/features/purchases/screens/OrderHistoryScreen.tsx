import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { GuestInvitation } from '@/features/myLists/components/GuestInvitation';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { OnlineOrders } from '../components/OnlineOrders';
import { PurchaseHistoryTabs } from '../components/PurchaseHistoryTabs';
import { InStorePurchaseList } from '../receipts/InStorePurchaseList';

/** What the shopper has bought. */
export function OrderHistoryScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasStores = ConfigHelper.getInstorDefaultValueStatus();
  const [isOnline, setOnline] = useState(true);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('myAccount:purchaseHistory')} displayBackArrow onBackPress={goBack} />
      {isSignedIn ? (
        <>
          {hasStores && <PurchaseHistoryTabs isOnline={isOnline} onChange={setOnline} />}
          {isOnline ? <OnlineOrders /> : <InStorePurchaseList />}
        </>
      ) : (
        <GuestInvitation icon="delivery" title={t('myAccount:guestAccount')} />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
