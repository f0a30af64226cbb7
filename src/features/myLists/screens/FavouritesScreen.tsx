/*
 * Shows a signed-in shopper the favourites and a guest an invitation to sign in. A single
 * `useListProducts` serves the rows, the removals and the reload, so they share one state. A
 * product leaves the list by its own remove button or after it has reached the basket, and both go
 * through `remove`. Removing everything asks first, and then loads the list again.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { NavigationRow } from '@/components/list/NavigationRow';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { EmptyState } from '@/components/state/EmptyState';
import { listedOf } from '@/features/favourites/models/Listed';
import { ListService } from '@/features/favourites/services/ListService';
import { listCore } from '@/features/favourites/services/listCore';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { GuestInvitation } from '../components/GuestInvitation';
import { ListedProducts } from '../components/ListedProducts';
import { useListProducts } from '../hooks/useListProducts';

/**
 * A component of its own, so that its hooks run only while somebody is signed in. A guest loads no
 * list, and signing out drops the state of the old one.
 */
function Favourites({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const list = useListProducts(ListService.openFavourites);

  // The request starts at once, and the row is hidden when it has succeeded. After a failure the
  // row stays, with the service's message if there is one.
  const remove = (product: SearchProduct) =>
    list.dropAfter(listCore.setFavourite(listedOf(product), false, 'wishlist'), product);
  const { isBusy, onPress: removeAll } = useBusyPress(async () => {
    const { success, message } = await listCore.removeAllFavourites();
    if (!success && message) AlertHelper.error({ message });
    // Runs after a failure too, so the rows show what the list holds then. Unlike `remove`, this
    // way hides no rows beforehand.
    list.loader.reload();
  });
  // Nothing is removed until the first button of the alert is pressed; the cancel button has no
  // handler and leaves the list as it is.
  const askToRemoveAll = () =>
    AlertHelper.showAlert(
      t('myAccount:removeAllQuestion'),
      '',
      { text: t('common:remove'), onPress: removeAll },
      { text: t('common:cancel') },
    );

  return (
    <ListedProducts
      list={list}
      name={t('myAccount:myFavourites')}
      action={t('discovery:moveToBasket')}
      source="WishListInCart"
      onAdded={(product) => {
        // The product is in the basket by now, so the message does not wait for the removal from
        // the favourites, which is a separate request.
        AlertHelper.success({ message: t('common:successfullyAddedToBasket') });
        remove(product);
      }}
      onRemovePress={remove}
      empty={
        <EmptyState
          icon="legacy-favourite"
          testIdIcon="icoEmptyFavouritesIcon"
          title={t('myAccount:noFavourites')}
          text={t('myAccount:noFavouritesContent')}
          action={{
            title: t('checkOut:startShopping'),
            // The home screen lies inside another stack, so the stack is named first and the
            // screen within it second.
            onPress: () => navigation.navigate('homeStack', { screen: 'home' }),
            testID: 'bStartShopping',
          }}
        />
      }
      footer={
        <Button
          type="link"
          title={t('myAccount:removeAllFavourites')}
          isBusy={isBusy}
          onPress={askToRemoveAll}
          containerStyle={styles.removeAll}
          testIdButton="btnRemoveAll"
        />
      }
    />
  );
}

/** The shopper's favourites, and the link to the named lists. */
export function FavouritesScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Read from the store, so signing in or out while the page is open swaps the favourites and the
  // invitation.
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  return (
    <ToolbarPage title={t('screenTitle:favourites')} isFirst>
      {isSignedIn ? (
        <>
          <NavigationRow
            title={t('screenTitle:myLists')}
            iconLeftName="add-to-list"
            onPress={() => navigation.navigate('myListStack', { screen: 'myLists' })}
            isShowDivider
          />
          <Favourites navigation={navigation} />
        </>
      ) : (
        <GuestInvitation
          icon="legacy-favourite"
          title={t('myAccount:guestFavouritesView')}
          text={t('myAccount:guestFavouritesContent')}
        />
      )}
    </ToolbarPage>
  );
}

const styles = StyleSheet.create({ removeAll: { marginVertical: 12 } });
