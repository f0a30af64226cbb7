import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { offeredCountries } from '@/features/session/offeredCountries';
import { LocaleService } from '@/i18n/LocaleService';
import type { Region } from '@/models/Region';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { Area } from '../models/Area';
import { loadLargeItemRegions } from '../services/loadLargeItemRegions';
import { loadAreas, loadRegions } from '../services/regionPlaces';
import type { AreaPickerParams } from './areaPickerParams';
import type { Place } from './PlaceList';

const regionPlace = ({ isoCode: code, name }: Region): Place => ({ code, name });

/** Countries of this brand, for a bill. */
const billingCountries = async (): Promise<Place[]> =>
  offeredCountries().map(({ country, ...names }) => ({
    code: country.toUpperCase(),
    name: names[LocaleService.current().language],
  }));

/** The states of a country, for a bill. */
const statesOf = async (country: Place): Promise<Area[]> =>
  (await loadRegions(country.code)).map((state) => ({
    ...regionPlace(state),
    regionCode: country.code,
    regionName: country.name,
    storeCode: '',
    warehouseCode: '',
    zone: '',
    shortCode: state.shortIsoCode,
  }));

/** Loads the regions for the first step, and the areas of a region. */
const sources = {
  shipping: {
    loadRegions: async (isForLargeItems = false): Promise<Place[]> =>
      (await (isForLargeItems ? loadLargeItemRegions() : loadRegions())).map(regionPlace),
    loadAreas: ({ code: isoCode, name }: Place) => loadAreas({ isoCode, name, warehouseCode: '' }),
  },
  billing: { loadRegions: billingCountries, loadAreas: statesOf },
};

export function useAreaPicker(params: AreaPickerParams, close: () => void) {
  const { isForBilling = false, isForDeliveryArea = false } = params;
  const latest = useLatest(params);
  const source = sources[isForBilling ? 'billing' : 'shipping'];
  const [ignoreEarlier] = useState(lateResponseGuard);

  const [regions, setRegions] = useState<Place[]>([]);
  const [areas, setAreas] = useState<Area[]>([]);
  const [region, setRegion] = useState<Place>();
  const [isSecondStep, setSecondStep] = useState(false);
  const [isLoading, setLoading] = useState(false);
  /** Regions or areas that could not be loaded, or are empty. */
  const [failure, setFailure] = useState<{ region?: Place; retry?: () => void }>();

  const load = useCallback(
    async <Found extends Place>(
      loadPlaces: () => Promise<Found[]>,
      showPlaces: (places: Found[]) => void,
      parent?: Place,
    ) => {
      const isCurrent = ignoreEarlier();
      setLoading(true);
      setFailure(undefined);
      try {
        const places = await loadPlaces();
        if (!isCurrent()) return;
        if (places.length > 0) showPlaces(places);
        else setFailure({ region: parent, retry: parent ? undefined : () => load(loadPlaces, showPlaces) });
      } catch (error) {
        Logger.info('Places could not be loaded', error);
        if (isCurrent()) setFailure({ region: parent, retry: () => load(loadPlaces, showPlaces, parent) });
      } finally {
        if (isCurrent()) setLoading(false);
      }
    },
    [ignoreEarlier],
  );

  const openRegion = useCallback(
    (place: Place) => {
      setRegion(place);
      return load(
        () => source.loadAreas(place),
        (places) => {
          setAreas(places);
          setSecondStep(true);
        },
        place,
      );
    },
    [load, source],
  );

  const loadFirstStep = useCallback(
    () => source.loadRegions(latest.current.isForLargeItems),
    [latest, source],
  );
  useEffect(() => {
    const { selectedRegion, firstStep } = latest.current;
    setRegion(selectedRegion);
    if (!selectedRegion || firstStep === 'region') {
      load(loadFirstStep, setRegions);
      return;
    }
    openRegion(selectedRegion);
    // Also loads the regions, for going back to them. If that fails, `backToRegions` tries again.
    loadFirstStep().then(setRegions, () => {});
  }, [latest, load, openRegion, loadFirstStep]);

  const trackClick = (name: string) => RecommendationsService.engine.sendRecommendationClickEvent(name);

  const chooseRegion = async (place: Place) => {
    if (place.code) {
      if (isForDeliveryArea) report('fulfil_from_store', 'selected_area_clicked', place.code);
      await openRegion(place);
    }
    trackClick(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY);
  };

  const chooseArea = ({ code }: Place) => {
    const area = areas.find((one) => one.code === code);
    if (!area) return;
    if (isForDeliveryArea) report('fulfil_from_store', 'selected_city_clicked', code);
    trackClick(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA);
    close();
    params.onCallback?.(area);
  };

  return {
    isShipping: !isForBilling,
    isUAE: ConfigHelper.getCountryCode() === 'ae',
    places: isSecondStep ? areas : regions,
    region,
    isSecondStep,
    isLoading,
    failure,
    backToRegions(): void {
      setSecondStep(false);
      if (regions.length === 0) load(loadFirstStep, setRegions);
    },
    choose: isSecondStep ? chooseArea : chooseRegion,
    cancel() {
      if (isForDeliveryArea) report('fulfil_from_store', 'selection_picker_closed', 'na');
      close();
      params.onCancel?.();
    },
  };
}
