import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { loadRegions } from '@/features/address/services/regionPlaces';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { Region } from '@/models/Region';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';

/** The warehouse of a city sends large items. Where there are several, the city must be known before the add. */
export const isCityNeeded = (isLargeItem = false): boolean =>
  isLargeItem && (isHybris ? ConfigHelper.isCountrySaudi() : ConfigHelper.isAreaSelectionRequiredForGdms());

/** The delivery city of a large item. */
export function useCity(isNeededHere: boolean) {
  const [isRequired, setRequired] = useState(false);
  const isNeeded = isNeededHere || isRequired;
  const [regions, setRegions] = useState<Region[]>();
  const [chosenCode, setChosenCode] = useState('');
  const [storedCode, setStoredCode] = useState('');
  const cityOfArea = useSelector(AreaSelectionSelector.getRegionCode);
  const areaCode = isHybris ? '' : cityOfArea;

  const load = useCallback(async () => {
    try {
      const stored = await LocalStorage.get<Region['toDropdownOption']>(LocalStorageKeys.SELECTED_GDMS_CITY);
      setStoredCode(stored?.value ?? '');
      const allRegions = await loadRegions();
      // Cities without a warehouse get no delivery.
      const servedRegions = allRegions.filter(({ warehouseCode }) => warehouseCode !== '');
      const offeredRegions = servedRegions.length > 0 ? servedRegions : allRegions;
      setRegions(offeredRegions);
      return true;
    } catch (error) {
      Logger.warn('Loading the cities failed', error);
      setRegions((now) => now ?? []);
      return false;
    }
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another area removes the stored city, so it is read again.
  useEffect(() => {
    if (isNeeded) load();
  }, [isNeeded, load, areaCode]);

  // The shopper's earlier choice is used without asking again.
  const city = [chosenCode, storedCode, areaCode]
    .map((code) => regions?.find(({ isoCode }) => isoCode === code))
    .find(Boolean);
  const selectedCity = city?.isoCode ?? '';
  const warehouse = city?.warehouseCode;
  return {
    isNeeded,
    /** Called when a large piece of the look is added. */
    requireCity: () => setRequired(true),
    isLoading: isNeeded && !regions,
    isMissing: isNeeded && !selectedCity,
    options: regions?.map(({ toDropdownOption }) => toDropdownOption) ?? [],
    selectedCity,
    /** Code of the city's warehouse. */
    warehouse: isNeeded ? warehouse : undefined,
    /** Loads a failed list again. Reports the failure only after a press. */
    async loadAgain(): Promise<boolean> {
      const hasLoaded = await load();
      if (!hasLoaded) AlertHelper.error({});
      return hasLoaded;
    },
    /** The choice is kept for the next large item. */
    chooseCity(isoCode: string): void {
      setChosenCode(isoCode);
      const region = regions?.find((one) => one.isoCode === isoCode);
      if (region) LocalStorage.set(LocalStorageKeys.SELECTED_GDMS_CITY, region.toDropdownOption);
    },
  };
}

export type City = ReturnType<typeof useCity>;

/** Called after an add, because the checkout offers only what the warehouse serves. */
export function saveWarehouse({ warehouse }: City): void {
  if (warehouse) LocalStorage.set(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE, warehouse);
}

/** Small products beside a large piece of the look need no city. */
export const withoutCityChoice = (city: City): City => ({
  ...city,
  isNeeded: false,
  isMissing: false,
  selectedCity: '',
  warehouse: undefined,
});
