import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { offeredCountries } from '@/features/session/offeredCountries';
import { LocaleService } from '@/i18n/LocaleService';
import type { Region } from '@/models/Region';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { Area } from '../models/Area';
import { areasOf, regionsOf } from '../services/regionPlaces';
import { servedRegions } from '../services/servedRegions';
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
  (await regionsOf(country.code)).map((state) => ({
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
    first: async (isForLargeItems = false): Promise<Place[]> =>
      (await (isForLargeItems ? servedRegions() : regionsOf())).map(regionPlace),
    second: ({ code: isoCode, name }: Place) => areasOf({ isoCode, name, warehouseCode: '' }),
  },
  billing: { first: billingCountries, second: statesOf },
};

/** Lets the shopper choose a region, then an area in it. The caller saves them. */
export function useAreaPicker(params: AreaPickerParams, close: () => void) {
  const { isAddingShippingAddress = true, isFfsAreaSelection = false } = params;
  const dispatch = useDispatch();
  const latest = useLatest(params);
  const source = sources[isAddingShippingAddress ? 'shipping' : 'billing'];
  const begin = useMemo(() => latestOnly(), []);

  const [regions, setRegions] = useState<Place[]>([]);
  const [areas, setAreas] = useState<Area[]>([]);
  const [region, setRegion] = useState<Place>();
  const [isSecondStep, setSecondStep] = useState(false);
  const [isLoading, setLoading] = useState(false);
  /** Regions or areas that could not be loaded, or are empty. */
  const [failure, setFailure] = useState<{ region?: Place; retry?: () => void }>();

  const load = useCallback(
    async <Found extends Place>(
      what: () => Promise<Found[]>,
      show: (places: Found[]) => void,
      of?: Place,
    ) => {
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
    (chosen: Place) => {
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
    setRegion(selectedRegion);
    if (!selectedRegion || value === 'region') {
      load(first, setRegions);
      return;
    }
    openRegion(selectedRegion);
    // Also loads the regions, for going back to them. If that fails, `backToRegions` tries again.
    first().then(setRegions, () => {});
  }, [latest, load, openRegion, first]);

  const clicked = (name: string) => dispatch(ExperimentActions.sendRecommendationClickEvent({ name }));

  const chooseRegion = async (chosen: Place) => {
    if (chosen.code) {
      if (isFfsAreaSelection) report(GAEvents.ffs, GAActions.selectedAreaClicked, chosen.code);
      await openRegion(chosen);
    }
    clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY);
  };

  const chooseArea = ({ code }: Place) => {
    const area = areas.find((one) => one.code === code);
    if (!area) return;
    if (isFfsAreaSelection) report(GAEvents.ffs, GAActions.selectedCityClicked, code);
    clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA);
    close();
    params.onCallback?.(area);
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
