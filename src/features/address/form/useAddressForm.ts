import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { FormUtils } from '@/components/form/FormUtils';
import { useFormProps } from '@/components/form/useFormProps';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import { addressLines } from '../addressText';
import { areaChoice } from '../areaChoice';
import { type AreaPlaceChoice, areaOfChoice, type PlaceChoice } from '../areaPickerParams';
import type { Area } from '../models/Area';
import { areaStorage } from '../services/areaStorage';
import { placeOfPin } from '../services/placeOfPin';
import { type MapLocationDetails, sharedAddressUtils } from '../sharedAddressUtils';
import {
  type AddressValues,
  addressFrom,
  type ChosenPlace,
  type Pin,
  pinOf,
  placeOf,
  valuesOf,
} from './AddressValues';
import { addressSchema, type FormKind } from './addressFields';
import { hasNationalAddresses } from './hasNationalAddresses';
import { reportSaved } from './reportSaved';
import { saveAddress } from './saveAddress';

/** Where a form stands: alone, or inside a step that has a button of its own. */
export const addressFormMode = {
  myAccount: 'myAccount',
  checkoutInScreen: 'checkoutInScreen',
  paymentInScreen: 'paymentInScreen',
} as const;
export type AddressFormMode = (typeof addressFormMode)[keyof typeof addressFormMode];

/** What became of the short national address that was typed. */
export interface ShortAddress {
  code: string;
  /** Its street and place, as the post writes them. */
  street: string;
  /** Why it cannot be used. */
  fault: string;
}

export interface AddressFormOptions {
  mode?: AddressFormMode;
  existingAddress?: Address;
  /** False for a billing address: countries and states, and no pin. */
  isAddingShippingAddress?: boolean;
  shouldShowMobile?: boolean;
  isMapEnabled?: boolean;
  /** The address is for an order that is on its way to payment. */
  isForOrder?: boolean;
  /** The map opens at once for whoever has told nothing of the place yet. */
  opensMap?: boolean;
  /** The cart holds large items, which one city's warehouse sends. */
  isGdms?: boolean;
  onAreaChange?: (area: Area) => void;
  onValueChange?: (values: AddressValues) => void;
  isValidForm?: (isValid: boolean) => void;
  /** Gets the address: the saved one of a shopper, a guest's as it was typed. */
  onSubmitSuccess?: (address: Address) => unknown;
  onSubmitError?: (error: unknown) => void;
}

/** A pin in the middle of the area, until the shopper puts it at the door. */
async function pinIn(region: PlaceChoice, area: AreaPlaceChoice): Promise<Pin | undefined> {
  const formattedAddress = `${area.label}, ${region.label}`;
  const [latitude, longitude] = [Number(area.latitude), Number(area.longitude)];
  if (latitude && longitude) return { latitude, longitude, formattedAddress };
  const found = await sharedAddressUtils.getLatAndLongFromAddress(formattedAddress);
  return (
    found && {
      latitude: found.location.lattitude,
      longitude: found.location.longitude,
      formattedAddress: found.location.formattedAddress,
    }
  );
}

/** The one address form: what it holds, what is wrong with it, and what becomes of it. */
export function useAddressForm(options: AddressFormOptions) {
  const {
    mode = addressFormMode.myAccount,
    existingAddress,
    isAddingShippingAddress: isShipping = true,
    shouldShowMobile: hasMobile = true,
    isMapEnabled = false,
  } = options;
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasEmail = !isSignedIn && mode === addressFormMode.checkoutInScreen;
  const hasMap = isMapEnabled && isShipping;
  const isAlone = mode === addressFormMode.myAccount;

  const [place, setPlace] = useState<ChosenPlace>(() => placeOf(existingAddress));
  const [pin, setPin] = useState<Pin | undefined>(() => pinOf(existingAddress));
  const latest = useLatest({ options, place, pin, isSignedIn });
  const entered = useRef<Address>(undefined);
  const initialValues = useMemo(() => valuesOf(existingAddress), [existingAddress]);
  const beginPin = useMemo(() => latestOnly(), []);

  const isNational = useSelector(RecommendationSelector.isNationalAddressInCheckout);
  const hasShortAddress = isHybris && isShipping && isNational && hasNationalAddresses();
  const [shortAddress, setShortAddress] = useState<ShortAddress>(() => ({
    code: existingAddress?.shortNationalAddress ?? '',
    street: existingAddress ? addressLines(existingAddress).slice(1).join() : '',
    fault: '',
  }));
  const kind: FormKind = {
    isShipping,
    hasEmail,
    hasMobile,
    hasMap,
    ...(hasShortAddress && {
      shortAddressFault: (code) =>
        code === shortAddress.code ? shortAddress.fault : I18nService.t('myAccount:lookingUpAddress'),
    }),
  };

  const form = useFormProps<AddressValues>({
    initialValues,
    validate: FormUtils.validate(() => addressSchema(kind)),
    onUpdate(formProps) {
      latest.current.options.onValueChange?.(formProps.values);
      latest.current.options.isValidForm?.(formProps.isValid);
    },
    async onSubmit(values) {
      const now = latest.current;
      // Only who is asked for one of the two ways can have left the code for the other one.
      const addressWay = hasShortAddress ? values.addressWay : '';
      const typed = addressFrom({ ...values, addressWay }, now.place, now.pin, existingAddress);
      try {
        // A guest has no book, and a bill's address belongs to the payment.
        const isSaved = now.isSignedIn && isShipping;
        const address = isSaved ? await saveAddress(typed) : typed;
        if (isSaved && isHybris) reportSaved(typed.id === '', now.options.isForOrder || !isAlone);
        entered.current = address;
        await now.options.onSubmitSuccess?.(address);
      } catch (error) {
        now.options.onSubmitError?.(error);
        throw error;
      }
    },
  });

  const showPin = (next: Pin | undefined) => {
    setPin(next);
    form.setFieldValue('latitude', next ? String(next.latitude) : '');
  };
  const showPlace = (region: PlaceChoice, area: AreaPlaceChoice) => {
    setPlace({ region, area });
    form.setFieldValue('region', region.value);
    form.setFieldValue('regionArea', area.value);
  };

  /** A step around the form prices and dates the delivery by its area. */
  const tellArea = (region: PlaceChoice, area: AreaPlaceChoice) => {
    const chosen = areaOfChoice(region, area);
    latest.current.options.onAreaChange?.(chosen);
    areaChoice.choose(chosen).catch((error) => Logger.info('The area of the address was not kept', error));
  };
  /** For a place that something else than the list has named. */
  const followPlace = (region: PlaceChoice, area: AreaPlaceChoice) => {
    const isAnother = area.value !== latest.current.place.area?.value;
    showPlace(region, area);
    if (isAnother && mode === addressFormMode.checkoutInScreen) tellArea(region, area);
  };

  const [isPinElsewhere, setPinElsewhere] = useState(false);
  /** From the map: the pin says more than the list, so region and area follow it where the shop knows them. */
  const takePin = async (next: Pin, names: MapLocationDetails) => {
    const isCurrent = beginPin();
    showPin(next);
    const found = await placeOfPin(names).catch(() => 'unknown' as const);
    if (!isCurrent()) return;
    setPinElsewhere(!found);
    if (found && found !== 'unknown') followPlace(found.region, found.area);
  };

  const choosePlace = async (region: PlaceChoice, area: AreaPlaceChoice) => {
    showPlace(region, area);
    if (!isShipping) return;
    if (!isHybris || mode === addressFormMode.checkoutInScreen) tellArea(region, area);
    const isCurrent = beginPin();
    const next = await pinIn(region, area);
    if (!isCurrent()) return;
    setPinElsewhere(false);
    showPin(next);
  };

  // The rules have changed, not the value.
  useEffect(() => {
    if (shortAddress) form.validateForm();
  }, [form, shortAddress]);

  // A new address is most likely where the shopper wants things brought.
  const show = useLatest({ showPlace, showPin });
  const isNew = existingAddress === undefined;
  const [isPlaceUnknown, setPlaceUnknown] = useState(false);
  useEffect(() => {
    if (!isNew || !isShipping) return;
    let isOpen = true;
    areaStorage.placeOfNextAddress().then(async (area) => {
      if (isOpen && !area.code) setPlaceUnknown(true);
      if (!isOpen || !area.code || !area.regionCode || latest.current.place.region) return;
      const region = { label: area.regionName, value: area.regionCode };
      const inside = { label: area.name, value: area.code, rmsStoreCode: area.storeCode };
      show.current.showPlace(region, inside);
      if (!hasMap) return;
      const middle = await pinIn(region, inside);
      if (isOpen && !latest.current.pin) show.current.showPin(middle);
    });
    return () => {
      isOpen = false;
    };
  }, [isNew, isShipping, hasMap, latest, show]);

  return {
    form,
    kind,
    mode,
    place,
    pin,
    isSignedIn,
    isNew,
    hasShortAddress,
    shortAddress,
    setShortAddress,
    isGdms: options.isGdms ?? false,
    countryCode: LocaleService.current().countryCode,
    isPinElsewhere,
    opensMap: options.opensMap === true && !hasShortAddress && isPlaceUnknown && !place.region && !pin,
    choosePlace,
    takePin,
    followPlace,
    showPin,
    /** For a step with its own button: the address, or nothing while something is wrong. */
    async submit(): Promise<Address | undefined> {
      entered.current = undefined;
      await form.handleSubmit();
      return entered.current;
    },
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
