/*
 * Lets the shopper pick the address where a parcel is collected, and preselects one as soon as the
 * saved addresses are there. The list comes from the store and is fetched on mount, while the
 * chosen address belongs to the parent and returns as a prop after onChoose. New and incomplete
 * addresses go through the same form screen, whose callback selects the saved address and fetches
 * the list again.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { SavedAddressTile } from '@/features/address/book/SavedAddressTile';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  address?: Address;
  /** Where the order went. */
  deliveryAddress?: Address;
  /**
   * The parent has to pass the address back as a prop. The step takes a missing address as no
   * choice and would go on preselecting.
   */
  onChoose: (address: Address) => void;
  /** True when the chosen address lacks something that couriers need. */
  isIncomplete: boolean;
  onSheetClose: () => void;
}

/**
 * Compares the text of two lines and no IDs. If both addresses lack a second line, the first one
 * decides.
 */
const isSamePlace = (one: Address, other: Address): boolean =>
  one.addressLine1 === other.addressLine1 && one.addressLine2 === other.addressLine2;

/** Pickup address of the parcel: a saved address, or a new one. */
export function PickUpAddressStep({ address, deliveryAddress, onChoose, isIncomplete, onSheetClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const addresses = useSelector(UserSelector.getUserAddresses);
  const isLoading = useSelector(UserSelector.getUserAddressesLoading);
  const error = useSelector(UserSelector.getUserAddressesError);
  // Kept stable by useCallback so that the effect below doesn't fetch on each render. It also
  // serves as the retry after an error and as the refresh after an address was saved.
  const load = useCallback(() => {
    dispatch(UserActions.fetchUserAddresses(undefined));
  }, [dispatch]);
  useEffect(load, [load]);

  // An address that was just added is selected even before the list has it.
  const isChosen = address !== undefined;
  // The place of delivery wins over the default address, and that over the first in the list. With
  // a default address A and another address B, a delivery to B preselects B, and a delivery to an
  // unknown place preselects A. An empty list leaves this undefined.
  const first =
    addresses.find((one) => deliveryAddress && isSamePlace(one, deliveryAddress)) ??
    addresses.find((one) => one.isDefaultAddress || one.isDefaultShippingAddress) ??
    addresses[0];
  // Fires again when the list arrives, but stops once something is chosen, so a later fetch can't
  // overwrite the shopper's choice.
  useEffect(() => {
    if (!isChosen && first) onChoose(first);
  }, [isChosen, first, onChoose]);

  // Without an argument the form starts empty; with the chosen address it completes that one. The
  // sheet is closed first so that it doesn't stay over the form, which means that onSheetClose is
  // also called when no sheet is open.
  const openForm = (addressData?: Address) => {
    onSheetClose();
    navigate('orderDetailsAddNewAddressScreen', {
      addressData,
      isFrom: 'orderDetails',
      // Choosing comes before loading: the address then counts as chosen by the time the new list
      // arrives, and the effect above leaves it alone.
      onCallback(saved: Address) {
        onChoose(saved);
        load();
      },
    });
  };
  // Error and loading states show only while the list is empty, so a refresh that runs or fails
  // leaves the known addresses on the page.
  return (
    <View style={styles.step} testID="pickUpAddresses">
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:selectPickupAddress')}
      </Text>
      <StateAwareComponent
        error={addresses.length === 0 ? error : ''}
        onErrorPress={load}
        loading={isLoading && addresses.length === 0}
        renderComponent={
          <View role="radiogroup" style={styles.list}>
            {addresses.map((one) => (
              <SavedAddressTile
                key={one.id}
                address={one}
                isSelected={one.id === address?.id}
                onPress={() => onChoose(one)}
              />
            ))}
          </View>
        }
      />
      <Button
        type="link"
        icon="plus"
        title={t('checkOut:addNewAddress')}
        onPress={() => openForm()}
        containerStyle={styles.link}
        testIdButton="btnAddAddress"
      />
      <BottomSheetModal
        isModalVisible={isIncomplete}
        onCloseModal={onSheetClose}
        testID="nationalAddressSheet"
        content={
          <View style={styles.step}>
            <Text role="heading" type="medium" textType="bold">
              {t('myAccount:nationalAddressNeeded')}
            </Text>
            <Text>{t('myAccount:pleaseCompleteAddress')}</Text>
            <Button
              title={t('myAccount:completeAddress')}
              onPress={() => openForm(address)}
              testIdButton="btnCompleteAddress"
            />
            <Button
              type="link"
              title={t('myAccount:chooseOtherAddress')}
              onPress={onSheetClose}
              testIdButton="btnOtherAddress"
            />
          </View>
        }
      />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  step: { gap: 16, padding: layout.screenPadding },
  list: { gap: 12 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
