import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PagedList } from '@/components/list/PagedList';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useListing } from '@/features/listing/hooks/useListing';
import { GuestInvitation } from '@/features/myLists/components/GuestInvitation';
import { ListInvitation } from '@/features/myLists/components/ListInvitation';
import type { Order } from '@/features/orders/models/Order';
import { OrderRepository } from '@/features/orders/services/OrderRepository';
import { readOrder } from '@/features/orders/services/readOrder';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { OrderCard } from '../components/OrderCard';

const idOf = ({ code }: Order): string => code;

function Orders() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const list = useListing({
    idOf,
    async load(page) {
      const { orders, total } = await OrderRepository.getOrderHistory(page);
      return { items: orders.map(readOrder), totalHits: total };
    },
  });
  const [, loader] = list;
  useEffect(() => {
    loader.reload();
  }, [loader]);

  const open = ({ code: orderId }: Order) => navigate(RouteNames.orderDetails, { orderId });
  return (
    <PagedList
      list={list}
      idOf={idOf}
      renderItem={(item) => <OrderCard order={item} onPress={open} />}
      empty={
        <ListInvitation
          icon="delivery"
          title={t('myAccount:noOrderHistory')}
          action={t('checkOut:continueShopping')}
          onPress={() => navigate(RouteNames.homeStack, { screen: RouteNames.home })}
          testID="btnStartShopping"
        />
      }
      testID="orderHistory"
    />
  );
}

/** What the shopper has ordered, newest first. */
export function OrderHistoryScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('myAccount:purchaseHistory')} displayBackArrow onBackPress={goBack} />
      {isSignedIn ? <Orders /> : <GuestInvitation icon="delivery" title={t('myAccount:guestAccount')} />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
