import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import type { FormProps } from '@/components/form/FormProps';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { areaChoice } from '../area/areaChoice';
import type { Area } from '../models/Area';
import { areaStorage } from '../services/areaStorage';
import { type MapPlace, placeAt, placeOfPin } from '../services/placeOfPin';
import { type AddressFormOptions, addressFormMode } from './AddressFormOptions';
import { type AddressValues, type ChosenPlace, type Pin, pinOf, placeOf } from './AddressValues';
import { addressFields, type FormKind } from './addressFields';
import { pinIn } from './pinIn';
import { useDependentFields } from './useDependentFields';

interface Where {
  place: ChosenPlace;
  pin?: Pin;
}

/** Region, area and pin of the address in a form. When the shopper changes one of them, the others are updated. */
export function usePlaceOfAddress(
  form: FormProps<AddressValues>,
  kind: FormKind,
  isNew: boolean,
  options: AddressFormOptions,
) {
  const { existingAddress, mode } = options;
  const { isShipping, hasMap } = kind;
  const latest = useLatest(options);
  const [where, setWhere] = useState<Where>(() => ({
    place: placeOf(existingAddress),
    pin: pinOf(existingAddress),
  }));
  /** The latest values, because a submit may come before the next render. */
  const held = useRef(where);
  const put = (change: Partial<Where>) => {
    held.current = { ...held.current, ...change };
    setWhere(held.current);
  };
  const { follow, untilFilled } = useDependentFields();

  const showPin = (next: Pin | undefined) => {
    put({ pin: next });
    form.setFieldValue('latitude', next ? String(next.latitude) : '');
  };
  const showPlace = (area: Area) => {
    const isMoved = area.code !== held.current.place.code;
    const isDoorShown = addressFields(kind).after.some(({ name }) => name === 'landmarkAddressField');
    // The shopper couldn't see or correct the former door number.
    if (isMoved && !isDoorShown) form.setFieldValue('landmarkAddressField', '');
    put({ place: area });
    form.setFieldValue('region', area.regionCode);
    form.setFieldValue('regionArea', area.code);
  };

  /** The checkout step around the form needs the area for the price and date of the delivery. */
  const tellArea = (area: Area) => {
    latest.current.onAreaChange?.(area);
    areaChoice.choose(area).catch((error) => Logger.info('The area of the address was not kept', error));
  };
  /** Takes over an area that wasn't chosen from the list. */
  const followPlace = (area: Area) => {
    const isAnother = area.code !== held.current.place.code;
    showPlace(area);
    if (isAnother && mode === addressFormMode.checkoutInScreen) tellArea(area);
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
      showPin({ ...next, formattedAddress: place.formattedAddress, area: found?.code });
      setPinElsewhere(!found);
      if (found) followPlace(found);
    });

  const followArea = (area: Area): Promise<unknown> =>
    follow(async (isCurrent) => {
      // If the same area is chosen again, the pin stays at the door.
      const { pin } = held.current;
      const next = pin?.area === area.code ? pin : await pinIn(area);
      if (!isCurrent()) return;
      setPinElsewhere(false);
      showPin(next);
      if (hasMap && !next) throw new Error(`No pin for ${area.code}`);
    });

  const choosePlace = (area: Area): void => {
    showPlace(area);
    if (!isShipping) return;
    if (!isHybris || mode === addressFormMode.checkoutInScreen) tellArea(area);
    followArea(area);
  };

  // A new address begins with the shopper's delivery area.
  const show = useLatest({ showPlace, followArea, takePin });
  const [isPlaceUnknown, setPlaceUnknown] = useState(false);
  useEffect(() => {
    if (!isNew || !isShipping) return;
    const { pinned } = latest.current;
    if (pinned) {
      show.current.takePin(pinned.pin, pinned.place);
      return;
    }
    let isOpen = true;
    areaStorage.placeOfNextAddress().then((area) => {
      if (isOpen && !area.code) setPlaceUnknown(true);
      const { code } = held.current.place;
      // The map may be switched on after the area was filled in: then only the pin is missing.
      if (!isOpen || !area.code || !area.regionCode || (code && code !== area.code)) return;
      show.current.showPlace(area);
      if (hasMap && !held.current.pin) show.current.followArea(area);
    });
    return () => {
      isOpen = false;
    };
  }, [isNew, isShipping, hasMap, show, latest]);

  return {
    ...where,
    /** The latest place and pin, which may not be rendered yet. */
    now: () => held.current,
    untilFilled,
    isPinElsewhere,
    isPlaceUnknown: isPlaceUnknown && !where.place.regionCode && !where.pin,
    choosePlace,
    takePin,
    follow,
    followPlace,
    showPin,
  };
}
