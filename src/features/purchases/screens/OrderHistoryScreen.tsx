import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ListingFooter } from '@/features/listing/components/ListingFooter';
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
  const [{ items, isLoading, isLoadingMore, hasMore, error, nextPage }, loader] = useListing({
    idOf,
    async load(page) {
      const { orders, total } = await OrderRepository.getOrderHistory(page);
      return { items: orders.map(readOrder), totalHits: total };
    },
  });
  useEffect(() => {
    loader.reload();
  }, [loader]);

  const open = ({ code: orderId }: Order) => navigate(RouteNames.orderDetails, { orderId });
  return (
    <StateAwareComponent
      error={items.length === 0 && error ? error.message : ''}
      onErrorPress={loader.retry}
      loading={items.length === 0 && (isLoading || nextPage === 0)}
      empty={items.length === 0}
      renderEmpty={
        <ListInvitation
          icon="delivery"
          title={t('myAccount:noOrderHistory')}
          action={t('checkOut:continueShopping')}
          onPress={() => navigate(RouteNames.homeStack, { screen: RouteNames.home })}
          testID="btnStartShopping"
        />
      }
      renderComponent={
        <FlashList
          data={items as Order[]}
          keyExtractor={idOf}
          renderItem={({ item }) => <OrderCard order={item} onPress={open} />}
          onEndReached={loader.loadMore}
          ListFooterComponent={
            hasMore ? (
              <ListingFooter
                isLoadingMore={isLoadingMore}
                hasFailed={Boolean(error)}
                onErrorPress={loader.retry}
              />
            ) : undefined
          }
          testID="orderHistory"
        />
      }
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
