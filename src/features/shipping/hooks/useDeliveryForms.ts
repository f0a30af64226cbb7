import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { looksSame } from '@/components/base/withLatestHandlers';
import type { AddressFormHandle } from '@/features/address/form/AddressForm';
import type { ContactValues } from '@/features/address/form/AddressValues';
import { orderChoices } from '@/features/cart/state/orderChoices';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { CollectorFormHandle } from '../components/CollectorForm';

/** False for details that were only filled in: those may still change in the account. */
function isTyped(collector: Collector, { customerName, email, mobileNumber }: Collector): boolean {
  const filledIn = { customerName, email, mobileNumber: PhoneNumberUtils.numberHere(mobileNumber) };
  return !looksSame(collector, filledIn);
}

/**
 * The forms of both ways of delivery. Name, number and e-mail that were typed in one also stand in the other. What stands
 * in them is kept with the cart's choices, so that a look at the basket loses nothing.
 */
export function useDeliveryForms(cartId: string, initialCollector?: Collector) {
  const navigation = useAppNavigation();
  const addressForm = useRef<AddressFormHandle>(null);
  const collectorForm = useRef<CollectorFormHandle>(null);
  const [contact, setContact] = useState<ContactValues>();
  const [forms] = useState(() => orderChoices.of(cartId).forms);
  const [collector, setCollector] = useState(forms?.collector);
  const [formAddress] = useState(() => forms?.address && readModel(Address, forms.address));

  const latestInitialCollector = useLatest(initialCollector);
  useEffect(() => {
    function rememberForms(): void {
      const address = addressForm.current?.typedAddress();
      const values = collectorForm.current?.values();
      const initial = latestInitialCollector.current;
      orderChoices.change(cartId, {
        forms: {
          // It stays while the shopper decides between saved addresses.
          address: address ? writeModel(address) : orderChoices.of(cartId).forms?.address,
          collector: values && (!initial || isTyped(values, initial)) ? values : undefined,
        },
      });
    }
    const endings = [
      navigation.addListener('blur', rememberForms),
      navigation.addListener('beforeRemove', () => {
        // Beneath the payment, the step closes because the cart has been ordered.
        if (navigation.isFocused()) rememberForms();
      }),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [cartId, navigation, latestInitialCollector]);

  return {
    addressForm,
    collectorForm,
    /** What stood in the address form, complete or not. */
    formAddress,
    /** First values of the address form. */
    contact,
    /** First values of the form for collecting. */
    collector: collector ?? initialCollector,
    /** Fills the empty fields of each form from the other one. Called when the way of delivery changes. */
    shareContact(): void {
      const [home, store] = [addressForm.current?.values(), collectorForm.current?.values()];
      if (!home || !store) return;
      setContact({
        fullName: home.fullName || store.customerName,
        email: home.email || store.email,
        cellphone: home.cellphone || store.mobileNumber,
      });
      setCollector({
        customerName: store.customerName || home.fullName,
        email: store.email || home.email,
        mobileNumber: store.mobileNumber || home.cellphone,
      });
    },
  };
}
