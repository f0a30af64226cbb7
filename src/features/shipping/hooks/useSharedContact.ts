import { useRef, useState } from 'react';
import type { AddressFormHandle } from '@/features/address/form/AddressForm';
import type { ContactValues } from '@/features/address/form/AddressValues';
import type { Collector } from '@/features/storeLocator/models/Collector';
import type { CollectorFormHandle } from '../components/CollectorForm';

/** The forms of both ways of delivery. Name, number and e-mail that were typed in one also stand in the other. */
export function useSharedContact(initialCollector?: Collector) {
  const addressForm = useRef<AddressFormHandle>(null);
  const collectorForm = useRef<CollectorFormHandle>(null);
  const [contact, setContact] = useState<ContactValues>();
  const [collector, setCollector] = useState<Collector>();
  return {
    addressForm,
    collectorForm,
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
