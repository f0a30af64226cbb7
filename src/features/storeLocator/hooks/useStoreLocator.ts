import { useEffect, useMemo, useState } from 'react';
import type { Option } from '@/components/form/Option';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CountryCode } from '@/config/countries';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { checkLocation } from '@/platform/Position';
import { isHybris } from '@/root';
import { usePageData } from '@/store/usePageData';
import { StoreLocatorService } from '../services/StoreLocatorService';
import { startCase } from '../startCase';
import { findStore, numberStores, sortByDistance, storesInRegion } from '../storeList';
import { useShopperPosition } from './useShopperPosition';

/** The first option of each list. */
const ALL = 'all';
const filterOf = (value: Option['value']): string => (value === ALL ? '' : String(value));

const REGION_LABELS: Partial<Record<CountryCode, TextKey>> = {
  in: 'common:selectState',
  ae: 'common:selectEmirate',
};

/** The towns of these stores, each once. */
function townsOf(stores: readonly StoreModel[]): Option[] {
  const options = new Map<string, Option>();
  for (const { address } of stores) {
    const label = address.town.trim();
    const value = startCase(label);
    if (label && !options.has(value)) options.set(value, { label, value });
  }
  return [...options.values()];
}

/** The country's stores by region and town, the nearest first where the position is known. */
export function useStoreLocator() {
  const { t } = useTranslation();
  const { data, error, isLoading, reload } = usePageData(StoreLocatorService.fetchStoresAndRegions);
  const [region, setRegion] = useState('');
  const [town, setTown] = useState('');
  const [selectedCode, select] = useState('');
  const { position, find } = useShopperPosition(false);

  useEffect(() => {
    // Looking at stores never triggers the question for the position.
    checkLocation().then((permission) => {
      if (permission === 'granted') find();
    });
  }, [find]);

  const allStores = useMemo(() => data?.pointOfServicess ?? [], [data]);
  const stores = useMemo(() => {
    const matchingStores = storesInRegion(allStores, region).filter(
      ({ address }) => !town || startCase(address.town) === startCase(town),
    );
    return numberStores(position ? sortByDistance(matchingStores, position) : matchingStores);
  }, [allStores, region, town, position]);

  // Broadleaf knows a store's region by name only.
  const regions = (data?.regions.regions ?? [])
    .map(({ isoCode, name }) => ({ value: isHybris ? isoCode : startCase(name), label: startCase(name) }))
    .filter(({ value }) => storesInRegion(allStores, value).length > 0);
  const isFoundByTown =
    isHybris && ConfigHelper.getConceptName() === 'ombrin' && ConfigHelper.getCountryCode() === 'in';
  return {
    stores,
    position,
    selected: findStore(stores, selectedCode),
    select,
    load: reload,
    isLoading,
    error,
    region: {
      data: [{ value: ALL, label: t('discovery:allStores') }, ...regions],
      value: region,
      placeholder: t(REGION_LABELS[ConfigHelper.getCountryCode()] ?? 'common:selectCity'),
      onDonePress(value: Option['value']) {
        setRegion(filterOf(value));
        setTown('');
        select('');
      },
    },
    /** Only where stores are found by state and town. */
    town: isFoundByTown
      ? {
          data: [
            { value: ALL, label: t('discovery:allTowns') },
            ...townsOf(storesInRegion(allStores, region)),
          ],
          value: town,
          placeholder: t('common:selectCity'),
          disable: !region,
          onDonePress(value: Option['value']) {
            setTown(filterOf(value));
            select('');
          },
        }
      : undefined,
  };
}
