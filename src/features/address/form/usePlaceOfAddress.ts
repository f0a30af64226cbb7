import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import type { FormProps } from '@/components/form/FormProps';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { areaChoice } from '../area/areaChoice';
import { type AreaPlaceChoice, areaOfChoice, choiceOfArea, type PlaceChoice } from '../area/areaPickerParams';
import { areaStorage } from '../services/areaStorage';
import { type MapPlace, placeAt, placeOfPin } from '../services/placeOfPin';
import { type AddressFormOptions, addressFormMode } from './AddressFormOptions';
import { type AddressValues, type ChosenPlace, type Pin, pinOf, placeOf } from './AddressValues';
import { addressFields, type FormKind } from './addressFields';
import { pinIn } from './pinIn';
import { useFollowing } from './useFollowing';

interface Where {
  place: ChosenPlace;
  pin?: Pin;
}

/** Region, area and pin of the address in a form. They follow each other, whichever the shopper changes. */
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
  /** Ahead of the drawing: a submit may come between the two. */
  const held = useRef(where);
  const put = (change: Partial<Where>) => {
    held.current = { ...held.current, ...change };
    setWhere(held.current);
  };
  const { follow, untilFilled } = useFollowing();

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
    latest.current.onAreaChange?.(chosen);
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

  // A new address is most likely where the shopper wants things brought.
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
    ...where,
    /** Place and pin of this moment, which may not be drawn yet. */
    now: () => held.current,
    untilFilled,
    isPinElsewhere,
    isPlaceUnknown: isPlaceUnknown && !where.place.region && !where.pin,
    choosePlace,
    takePin,
    follow,
    followPlace,
    showPin,
  };
}
