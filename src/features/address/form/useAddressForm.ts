import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { FormUtils } from '@/components/form/FormUtils';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { within } from '@/utils/within';
import { areaChoice } from '../area/areaChoice';
import { type AreaPlaceChoice, areaOfChoice, choiceOfArea, type PlaceChoice } from '../area/areaPickerParams';
import { deliverToAddress } from '../area/deliverTo';
import { addressBook } from '../book/addressBook';
import { addressLines } from '../book/addressText';
import { areaStorage } from '../services/areaStorage';
import { type MapPlace, placeAt, placeOfPin } from '../services/placeOfPin';
import { AreaSelectionSelector } from '../state/AreaSelectionSelector';
import { type AddressFormOptions, addressFormMode, type ShortAddress } from './AddressFormOptions';
import {
  type AddressValues,
  addressFrom,
  addressTo,
  type ChosenPlace,
  type Pin,
  pinOf,
  placeOf,
  valuesOf,
} from './AddressValues';
import { addressFields, addressSchema, type FormKind } from './addressFields';
import { findInBook } from './findInBook';
import { hasNationalAddresses } from './hasNationalAddresses';
import { pinIn } from './pinIn';
import { reportSaved } from './reportSaved';
import { useFollowing } from './useFollowing';

interface Where {
  place: ChosenPlace;
  pin?: Pin;
}

/** Milliseconds that a submit waits for area and pin to agree. */
const TIMEOUT_MS = 5000;

/** State of the address form: values, errors and saving. */
export function useAddressForm(options: AddressFormOptions) {
  const {
    mode = addressFormMode.myAccount,
    existingAddress,
    isAddingShippingAddress: isShipping = true,
    shouldShowMobile: hasMobile = true,
    isMapEnabled = false,
  } = options;
  // A guest's address comes back to be changed without being in a book.
  const isNew = !existingAddress?.id;
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasEmail = !isSignedIn && mode === addressFormMode.checkoutInScreen;
  const hasMap = isMapEnabled && isShipping;
  const isAlone = mode === addressFormMode.myAccount;
  const chosenId = useSelector(AreaSelectionSelector.getSelectedAddressId);
  /** Deliveries went to this address when the form opened. An area chosen in it may take their place meanwhile. */
  const [isDestination] = useState(!isNew && existingAddress?.id === chosenId);

  const [where, setWhere] = useState<Where>(() => ({
    place: placeOf(existingAddress),
    pin: pinOf(existingAddress),
  }));
  const { place, pin } = where;
  /** Ahead of the drawing: a submit may come between the two. */
  const held = useRef(where);
  const put = (change: Partial<Where>) => {
    held.current = { ...held.current, ...change };
    setWhere(held.current);
  };
  const { follow, untilFilled } = useFollowing();
  const latest = useLatest({ options, isSignedIn });
  const entered = useRef<Address>(undefined);
  /** The address that this form has saved already: a second submit changes it and adds no other. */
  const added = useRef<Address>(undefined);
  /** An attempt failed, and only its answer may have been lost. */
  const isUnsure = useRef(false);
  const profile = useSelector(UserSelector.getUserProfile);
  const initialValues = useMemo(
    () => valuesOf(existingAddress ?? (isSignedIn && profile ? addressTo(profile) : undefined)),
    [existingAddress, isSignedIn, profile],
  );

  const isDoorNumberAsked = useSelector(ExperimentSelector.isDoorNumberAsked);
  const isSecondLineAsked = useSelector(ExperimentSelector.isSecondLineAsked);
  const isNational = useSelector(ExperimentSelector.isNationalAddressInCheckout);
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
    hasNoLandmark: !isDoorNumberAsked && mode === addressFormMode.checkoutInScreen,
    hasNoSecondLine: !isSecondLineAsked && mode === addressFormMode.checkoutInScreen,
    ...(hasShortAddress && {
      shortAddressFault: (code) =>
        code === shortAddress.code ? shortAddress.fault : I18nService.t('myAccount:lookingUpAddress'),
    }),
  };

  const form = useFormProps<AddressValues>({
    initialValues,
    validate: FormUtils.validate(() => addressSchema(kind)),
    untilFilled: () => within(TIMEOUT_MS, untilFilled()).catch(() => {}),
    async onSubmit(values) {
      const now = latest.current;
      // Without a short address there is no choice between the two ways.
      const addressWay = hasShortAddress ? values.addressWay : '';
      const { place, pin } = held.current;
      const typedOver = (before?: Address) => addressFrom({ ...values, addressWay }, place, pin, before);
      try {
        // A guest has no book, and a bill's address belongs to the payment.
        const isSaved = now.isSignedIn && isShipping;
        if (isSaved && isUnsure.current) added.current = await findInBook(typedOver());
        const typed = typedOver(isNew ? (added.current ?? existingAddress) : existingAddress);
        isUnsure.current = isSaved && typed.id === '';
        const address = isSaved ? await addressBook.save(typed) : typed;
        isUnsure.current = false;
        if (isSaved) added.current = address;
        if (isSaved && isHybris) reportSaved(typed.id === '', now.options.isForOrder || !isAlone);
        const isMoved = address.regionAreaCode !== existingAddress?.regionAreaCode;
        if (isSaved && isDestination && isMoved) deliverToAddress(address);
        entered.current = address;
        await now.options.onSubmitSuccess?.(address);
      } catch (error) {
        now.options.onSubmitError?.(error);
        throw error;
      }
    },
  });

  const showPin = (next: Pin | undefined) => {
    put({ pin: next });
    form.setFieldValue('latitude', next ? String(next.latitude) : '');
  };
  const showPlace = (region: PlaceChoice, area: AreaPlaceChoice) => {
    const isMoved = area.value !== held.current.place.area?.value;
    const isDoorShown = addressFields(kind).after.some(({ name }) => name === 'landmarkAddressField');
    // Nobody could correct the number of the former door.
    if (isMoved && !isDoorShown) form.setFieldValue('landmarkAddressField', '');
    put({ place: { region, area } });
    form.setFieldValue('region', region.value);
    form.setFieldValue('regionArea', area.value);
  };

  /** A step around the form prices and dates the delivery by its area. */
  const tellArea = (region: PlaceChoice, area: AreaPlaceChoice) => {
    const chosen = areaOfChoice(region, area);
    latest.current.options.onAreaChange?.(chosen);
    areaChoice.choose(chosen).catch((error) => Logger.info('The area of the address was not kept', error));
  };
  /** Takes over a place that was named elsewhere than in the list. */
  const followPlace = (region: PlaceChoice, area: AreaPlaceChoice) => {
    const isAnother = area.value !== held.current.place.area?.value;
    showPlace(region, area);
    if (isAnother && mode === addressFormMode.checkoutInScreen) tellArea(region, area);
  };

  const [isPinElsewhere, setPinElsewhere] = useState(false);
  /**
   * Takes over a pin from the map. It is more exact than the list, so region and area follow it where the shop knows
   * them.
   */
  const takePin = (next: Pin, names?: MapPlace): Promise<unknown> =>
    follow(async (isCurrent) => {
      showPin(next);
      setPinElsewhere(false);
      if (!ConfigHelper.isMapsReverseGeoCodingEnabled()) return;
      // The map may have closed before it knew the name.
      const place = names?.regions.length ? names : await placeAt(next);
      const found = place && (await placeOfPin(place));
      if (!place || !isCurrent()) return;
      showPin({ ...next, formattedAddress: place.formattedAddress, area: found?.area.value });
      setPinElsewhere(!found);
      if (found) followPlace(found.region, found.area);
    });

  const followArea = (region: PlaceChoice, area: AreaPlaceChoice): Promise<unknown> =>
    follow(async (isCurrent) => {
      // Whoever chooses the same area again has the pin at the door already.
      const { pin } = held.current;
      const next = pin?.area === area.value ? pin : await pinIn(region, area);
      if (!isCurrent()) return;
      setPinElsewhere(false);
      showPin(next);
      if (hasMap && !next) throw new Error(`No pin for ${area.value}`);
    });

  const choosePlace = (region: PlaceChoice, area: AreaPlaceChoice): void => {
    showPlace(region, area);
    if (!isShipping) return;
    if (!isHybris || mode === addressFormMode.checkoutInScreen) tellArea(region, area);
    followArea(region, area);
  };

  // The rules have changed, not the value.
  useEffect(() => {
    if (shortAddress) form.validateForm();
  }, [form, shortAddress]);

  // A new address is most likely where the shopper wants things brought.
  const show = useLatest({ showPlace, followArea, takePin });
  const [isPlaceUnknown, setPlaceUnknown] = useState(false);
  useEffect(() => {
    if (!isNew || !isShipping) return;
    const { pinned } = latest.current.options;
    if (pinned) {
      show.current.takePin(pinned.pin, pinned.place);
      return;
    }
    let isOpen = true;
    areaStorage.placeOfNextAddress().then((area) => {
      if (isOpen && !area.code) setPlaceUnknown(true);
      const { area: told } = held.current.place;
      // The map may be switched on after the area was filled in: then only the pin is missing.
      if (!isOpen || !area.code || !area.regionCode || (told && told.value !== area.code)) return;
      const region = { label: area.regionName, value: area.regionCode };
      const inside = choiceOfArea(area);
      show.current.showPlace(region, inside);
      if (hasMap && !held.current.pin) show.current.followArea(region, inside);
    });
    return () => {
      isOpen = false;
    };
  }, [isNew, isShipping, hasMap, show, latest]);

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
    follow,
    followPlace,
    showPin,
    /** For steps with their own button. Resolves with the address, or with nothing while something is wrong. */
    async submit(): Promise<Address | undefined> {
      entered.current = undefined;
      await form.handleSubmit();
      const { root } = form.errors;
      if (root) AlertHelper.error({ message: root });
      return entered.current;
    },
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
