import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import type { StoreModel } from '@/models/StoreModel';
import { isHybris } from '@/root';
import { startCase } from './startCase';

const regionOf = ({ address }: StoreModel): string =>
  isHybris ? address.region.isoCode : address.stateProvinceRegion;
/** Broadleaf's regions are names, of which a part is enough. The list of regions may write them differently. */
const isInRegion = (store: StoreModel, region: string): boolean =>
  isHybris ? regionOf(store) === region : startCase(regionOf(store)).includes(startCase(region));

const LABELS: Record<string, TextKey> = { in: 'common:selectState', ae: 'common:selectEmirate' };

interface DropdownOption {
  label: string;
  value: string;
}

/** Options of the store locator's dropdowns, and the stores that remain. */
export const LocationUtils = {
  getLocationLabel: (t: (key: TextKey) => string): string =>
    t(LABELS[ConfigHelper.getCountryCode().toLowerCase()] ?? 'common:selectCity'),

  /** The towns of a region, each once. Broadleaf's stores name regions only. */
  getServiceList(stores: readonly StoreModel[], region: string): DropdownOption[] {
    const options = new Map<string, DropdownOption>();
    for (const store of stores.filter((one) => isInRegion(one, region))) {
      const label = (isHybris ? store.address.town : store.address.stateProvinceRegion).trim();
      const value = isHybris ? startCase(label) : label;
      if (label && !options.has(value)) options.set(value, { label, value });
    }
    return [...options.values()];
  },
  storesListIn: (stores: readonly StoreModel[] = [], town = ''): StoreModel[] =>
    stores.filter(({ address }) => !town || startCase(address.town) === startCase(town)),
  storeList: (stores: readonly StoreModel[] = [], region = ''): StoreModel[] =>
    stores.filter((store) => !region || isInRegion(store, region)),
};
