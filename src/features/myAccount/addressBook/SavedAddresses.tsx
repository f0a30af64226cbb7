import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { EmptyState } from '@/components/state/EmptyState';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { addressBook } from '@/features/address/book/addressBook';
import { addressInShort } from '@/features/address/book/addressText';
import { SavedAddressTile } from '@/features/address/book/SavedAddressTile';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { useReloadAfterChange } from '@/store/useReloadAfterChange';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The shopper's addresses, with the default one and any errors marked. */
export function SavedAddresses() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const addresses = useSelector(UserSelector.getUserAddresses);
  const isLoading = useSelector(UserSelector.getUserAddressesLoading);
  const error = useSelector(UserSelector.getUserAddressesError);

  const load = useCallback(() => dispatch(UserActions.fetchUserAddresses(undefined)), [dispatch]);
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );

  const { isChanging, change } = useReloadAfterChange(load);
  const edit = (addressData?: Address) =>
    navigation.navigate('myAccountAddAddressScreen', {
      addressData,
    });
  const askToDelete = ({ id, addressLine1 }: Address) =>
    AlertHelper.showAlert(
      t('myAccount:deleteAddressTitle'),
      addressLine1,
      { text: t('common:delete'), onPress: () => change(addressBook.remove(id)) },
      { text: t('common:cancel') },
    );

  const action = (title: string, address: Address, onPress: () => void, testID: string) => (
    <Button
      type="link"
      size="small"
      textType="bold"
      title={title}
      aria-label={`${title}, ${addressInShort(address)}`}
      onPress={onPress}
      testIdButton={`${testID}_${address.id}`}
    />
  );
  return (
    <View style={styles.page}>
      <StateAwareComponent
        error={addresses.length === 0 ? error : ''}
        onErrorPress={load}
        loading={isLoading && addresses.length === 0}
        renderLoading={<ListSkeleton />}
        empty={addresses.length === 0}
        renderEmpty={
          <EmptyState
            picture={Images.noAddresses}
            title={t('checkOut:noShippingAddress')}
            text={t('checkOut:findHome')}
            action={{ title: t('myAccount:addNewAddress'), onPress: () => edit(), testID: 'btnAddAddress' }}
          />
        }
        renderComponent={
          <ScrollView contentContainerStyle={styles.list}>
            <Button
              type="ghost"
              title={t('myAccount:addNewAddress')}
              textType="bold"
              onPress={() => edit()}
              testIdButton="btnAddAddress"
              testIdTitle="txtAddAddress"
            />
            {addresses.map((address) => (
              <SavedAddressTile
                key={address.id}
                address={address}
                actions={
                  <>
                    {action(t('common:edit'), address, () => edit(address), 'btnEdit')}
                    {!address.isDefaultAddress &&
                      action(
                        t('myAccount:makeDefault'),
                        address,
                        () => change(addressBook.makeDefault(address)),
                        'btnDefault',
                      )}
                    {action(t('common:delete'), address, () => askToDelete(address), 'btnDelete')}
                  </>
                }
              />
            ))}
          </ScrollView>
        }
      />
      <LoadingSpinner visible={isChanging} />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  page: { flex: 1 },
  list: { padding: layout.screenPadding, gap: 12 },
}));
