import { useCallback, useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isPlace } from '@/utils/distance';
import type { NationalAddress } from '../models/NationalAddress';
import { AreaSelectionRepository } from '../services/AreaSelectionRepository';
import { findArea } from '../services/regionPlaces';
import type { ShortAddress } from './AddressFormOptions';
import { SHORT_NATIONAL_ADDRESS } from './hasNationalAddresses';
import { pinIn } from './pinIn';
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
  const dispatch = useDispatch();
  const { form, shortAddress, setShortAddress } = state;
  const code = useWatch({ control: form.control, name: 'shortNationalAddress' });
  const latest = useLatest({ state, onFound });

  /** Makes the typed code be looked up again. */
  const forget = useCallback(() => setShortAddress({ code: '', street: '', fault: '' }), [setShortAddress]);
  // Forgets it when the field closes: the address may be written in full meanwhile, and the code has to fill it in
  // again.
  useEffect(
    () => () => {
      if (latest.current.state.isNew) forget();
    },
    [latest, forget],
  );

  const isAsking = code !== shortAddress.code && SHORT_NATIONAL_ADDRESS.test(code);
  useEffect(() => {
    if (!isAsking) return;
    let isCurrent = true;

    async function fill(found: NationalAddress): Promise<string> {
      const { text, event } = REFUSED[found.messageCode] ?? {};
      if (event) dispatch(ExperimentActions.sendRecommendationClickEvent({ name: event }));
      if (!found.shortAddress) return t(text ?? 'myAccount:shortNationalAddressUnknown');
      const area = await findArea(found.areaCode, found.regionCode);
      if (!area) return t('myAccount:shortNationalAddressNotServed');
      if (!isCurrent) return '';
      const { followPlace, showPin } = latest.current.state;
      followPlace(area);
      const door = { latitude: Number(found.latitude), longitude: Number(found.longitude) };
      const pin = isPlace(door)
        ? { ...door, formattedAddress: found.formattedStreetDetails }
        : await pinIn(area);
      if (!isCurrent) return '';
      showPin(pin);
      form.setFieldValue('addressLine2', found.line1);
      form.setFieldValue('landmarkAddressField', found.postalCode);
      return '';
    }

    function tell(answer: ShortAddress): void {
      if (!isCurrent) return;
      setShortAddress(answer);
      if (answer.fault) form.setFieldTouched('shortNationalAddress');
      else latest.current.onFound();
    }

    latest.current.state.follow(async () => {
      try {
        const found = await AreaSelectionRepository.getNationalAddress(code);
        tell({ code, street: found.formattedStreetDetails, fault: await fill(found) });
      } catch (error) {
        tell({ code, street: '', fault: t('myAccount:shortNationalAddressFailed') });
        throw error;
      }
    }, forget);
    return () => {
      isCurrent = false;
    };
  }, [code, dispatch, forget, form, isAsking, latest, setShortAddress]);

  return { isAsking, isKnown: code !== '' && code === shortAddress.code && shortAddress.fault === '' };
}
