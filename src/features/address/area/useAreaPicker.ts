import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import type { Region } from '@/models/Region';
import { isHybris } from '@/root';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import { billingCountries } from '../services/billingCountries';
import { areasOf, regionsOf } from '../services/regionPlaces';
import { servedRegions } from '../services/servedRegions';
import type { AreaPickerParams, AreaPlaceChoice, PlaceChoice } from './areaPickerParams';
import type { Place } from './PlaceList';

interface PickerPlace extends Place, Omit<AreaPlaceChoice, 'label' | 'value'> {}

const toPlace = ({ label, value, ...facts }: AreaPlaceChoice): PickerPlace => ({
  ...facts,
  value: label,
  key: value,
});
const toChoice = ({ value, key, ...facts }: PickerPlace): AreaPlaceChoice => ({
  ...facts,
  label: value,
  value: key,
});

const regionPlace = ({ name, isoCode, shortIsoCode, countryIsoCode }: Region): PickerPlace => ({
  value: name,
  key: isoCode,
  isoShortCode: shortIsoCode,
  countryIsoCode,
});

const areaPlaces = async (region: PickerPlace): Promise<PickerPlace[]> =>
  (await areasOf({ isoCode: region.key, name: region.value, warehouseCode: '' })).map((area) => ({
    value: area.name,
    key: area.code,
    rmsStoreCode: area.storeCode,
    wareHouseCode: area.warehouseCode,
    deliveryZone: area.zone,
    isoShortCode: area.shortCode,
    latitude: area.latitude,
    longitude: area.longitude,
  }));

/** Loads the regions for the first step, and the areas of a region. */
const sources = {
  shipping: {
    first: async (isForLargeItems = false): Promise<PickerPlace[]> =>
      (await (isForLargeItems ? servedRegions() : regionsOf())).map(regionPlace),
    second: areaPlaces,
  },
  billing: {
    first: async (): Promise<PickerPlace[]> => billingCountries().map(toPlace),
    second: async ({ key }: PickerPlace) => (await regionsOf(key)).map(regionPlace),
  },
};

/** Lets the shopper choose a region, then an area in it. The caller saves them. */
export function useAreaPicker(params: AreaPickerParams, close: () => void) {
  const { isAddingShippingAddress = true, isFfsAreaSelection = false, isForAddress = false } = params;
  const dispatch = useDispatch();
  const latest = useLatest(params);
  const source = sources[isAddingShippingAddress ? 'shipping' : 'billing'];
  const begin = useMemo(() => latestOnly(), []);

  const [regions, setRegions] = useState<PickerPlace[]>([]);
  const [areas, setAreas] = useState<PickerPlace[]>([]);
  const [region, setRegion] = useState<PickerPlace>();
  const [isSecondStep, setSecondStep] = useState(false);
  const [isLoading, setLoading] = useState(false);
  /** Regions or areas that could not be loaded, or are empty. */
  const [failure, setFailure] = useState<{ region?: PickerPlace; retry?: () => void }>();

  const load = useCallback(
    async (what: () => Promise<PickerPlace[]>, show: (places: PickerPlace[]) => void, of?: PickerPlace) => {
      const isCurrent = begin();
      setLoading(true);
      setFailure(undefined);
      try {
        const places = await what();
        if (!isCurrent()) return;
        if (places.length > 0) show(places);
        else setFailure({ region: of, retry: of ? undefined : () => load(what, show) });
      } catch (error) {
        Logger.info('Places could not be loaded', error);
        if (isCurrent()) setFailure({ region: of, retry: () => load(what, show, of) });
      } finally {
        if (isCurrent()) setLoading(false);
      }
    },
    [begin],
  );

  const openRegion = useCallback(
    (chosen: PickerPlace) => {
      setRegion(chosen);
      return load(
        () => source.second(chosen),
        (places) => {
          setAreas(places);
          setSecondStep(true);
        },
        chosen,
      );
    },
    [load, source],
  );

  const first = useCallback(() => source.first(latest.current.isForLargeItems), [latest, source]);
  useEffect(() => {
    const { selectedRegion, value } = latest.current;
    const chosen = selectedRegion?.value ? toPlace(selectedRegion) : undefined;
    setRegion(chosen);
    if (!chosen || value === 'region') {
      load(first, setRegions);
      return;
    }
    openRegion(chosen);
    // For the way back to them, which asks again where these don't come.
    first().then(setRegions, () => {});
  }, [latest, load, openRegion, first]);

  const clicked = (name: string) => dispatch(ExperimentActions.sendRecommendationClickEvent({ name }));

  const chooseRegion = async (chosen: PickerPlace) => {
    if (chosen.key) {
      if (isFfsAreaSelection) report(GAEvents.ffs, GAActions.selectedAreaClicked, chosen.key);
      await openRegion(chosen);
    }
    clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY);
  };

  const chooseArea = (chosen: PickerPlace) => {
    if (!region) return;
    if (isFfsAreaSelection) report(GAEvents.ffs, GAActions.selectedCityClicked, chosen.key);
    clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA);
    const extra = isHybris ? !isForAddress && areas : chosen.rmsStoreCode || undefined;
    close();
    params.onCallback?.(toChoice(region) as PlaceChoice, toChoice(chosen), extra);
  };

  return {
    isShipping: isAddingShippingAddress,
    isUAE: ConfigHelper.getCountryCode() === 'ae',
    places: isSecondStep ? areas : regions,
    region,
    isSecondStep,
    isLoading,
    failure,
    backToRegions(): void {
      setSecondStep(false);
      if (regions.length === 0) load(first, setRegions);
    },
    choose: isSecondStep ? chooseArea : chooseRegion,
    cancel() {
      if (isFfsAreaSelection) report(GAEvents.ffs, GAActions.selectionPickerClosed, GALabel.na);
      close();
      params.onCancelCallBack?.();
    },
  };
}
