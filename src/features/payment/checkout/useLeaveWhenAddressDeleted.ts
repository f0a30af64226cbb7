import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { returnToDeliveryStep } from '../returnToDeliveryStep';

/**
 * Returns to the delivery step when the delivery address was deleted in the account meanwhile, except during an
 * order. A changed address stays in the cart as this step shows it.
 */
export function useLeaveWhenAddressDeleted(addressId = '', isOrdering: boolean): void {
  const navigation = useAppNavigation();
  const params = useParams<'payment'>();
  const addresses = useSelector(UserSelector.getUserAddresses);
  const isInAddressBook = addresses.some(({ id }) => id === addressId);
  // The address book may load later than the cart.
  const [lastFoundId, setLastFoundId] = useState('');
  if (isInAddressBook && lastFoundId !== addressId) setLastFoundId(addressId);
  const isGone = lastFoundId !== '' && lastFoundId === addressId && !isInAddressBook;
  // An empty address book may also be a faulty answer.
  const mustLeave = isGone && addresses.length > 0 && !isOrdering;
  useFocusEffect(
    useCallback(() => {
      if (!mustLeave) return;
      AlertHelper.error({ message: I18nService.t('checkOut:selectAddress') });
      if (params.skipShipping) returnToDeliveryStep(navigation, params);
      else navigation.goBack();
    }, [mustLeave, navigation, params]),
  );
}
