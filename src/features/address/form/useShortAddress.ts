import { useCallback, useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { useLatest } from '@/components/base/useLatest';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isPlace } from '@/utils/distance';
import type { NationalAddress } from '../models/NationalAddress';
import { AreaSelectionRepository } from '../services/AreaSelectionRepository';
import { findArea } from '../services/regionPlaces';
import type { ShortAddress } from './AddressFormOptions';
import { findAreaPin } from './findAreaPin';
import { SHORT_NATIONAL_ADDRESS } from './hasNationalAddresses';
import type { AddressFormState } from './useAddressForm';

const { t } = I18nService;

interface Refusal {
  text: TextKey;
  event: string;
}

const REFUSED: Record<string, Refusal | undefined> = {
  'ksa.national.address.not.servicable': {
    text: 'myAccount:shortNationalAddressNotServed',
    event: ClickEvents.National_Address_Not_Servicable,
  },
  'ksa.national.address.invalid': {
    text: 'myAccount:shortNationalAddressUnknown',
    event: ClickEvents.National_Address_Invalid,
  },
};

/** Looks up a short national address as soon as it is complete, and fills in the result. */
export function useShortAddress(state: AddressFormState, onFound: () => void) {
  const { form, shortAddress, setShortAddress } = state;
  const code = useWatch({ control: form.control, name: 'shortNationalAddress' });
  const latest = useLatest({ state, onFound });

  const reset = useCallback(() => setShortAddress({ code: '', street: '', fault: '' }), [setShortAddress]);
  // Forgets it when the field closes: the address may be written in full meanwhile, and the code has to fill it in
  // again.
  useEffect(
    () => () => {
      if (latest.current.state.isNew) reset();
    },
    [latest, reset],
  );

  const isLookingUp = code !== shortAddress.code && SHORT_NATIONAL_ADDRESS.test(code);
  useEffect(() => {
    if (!isLookingUp) return;
    let isCurrent = true;

    async function fillForm(address: NationalAddress): Promise<string> {
      const { text, event } = REFUSED[address.messageCode] ?? {};
      if (event) RecommendationsService.trackMonetateABTest(event);
      if (!address.shortAddress) return t(text ?? 'myAccount:shortNationalAddressUnknown');
      const area = await findArea(address.areaCode, address.regionCode);
      if (!area) return t('myAccount:shortNationalAddressNotServed');
      if (!isCurrent) return '';
      const { applyFoundArea, setPin } = latest.current.state;
      applyFoundArea(area);
      const door = { latitude: Number(address.latitude), longitude: Number(address.longitude) };
      const pin = isPlace(door)
        ? { ...door, formattedAddress: address.formattedStreetDetails }
        : await findAreaPin(area);
      if (!isCurrent) return '';
      setPin(pin);
      form.setFieldValue('addressLine2', address.line1);
      form.setFieldValue('landmarkAddressField', address.postalCode);
      return '';
    }

    function finishLookup(answer: ShortAddress): void {
      if (!isCurrent) return;
      setShortAddress(answer);
      if (answer.fault) form.setFieldTouched('shortNationalAddress');
      else latest.current.onFound();
    }

    latest.current.state.runLookup(async () => {
      try {
        const address = await AreaSelectionRepository.getNationalAddress(code);
        finishLookup({ code, street: address.formattedStreetDetails, fault: await fillForm(address) });
      } catch (error) {
        finishLookup({ code, street: '', fault: t('myAccount:shortNationalAddressFailed') });
        throw error;
      }
    }, reset);
    return () => {
      isCurrent = false;
    };
  }, [code, reset, form, isLookingUp, latest, setShortAddress]);

  return {
    isLookingUp,
    isAddressFound: code !== '' && code === shortAddress.code && shortAddress.fault === '',
  };
}
