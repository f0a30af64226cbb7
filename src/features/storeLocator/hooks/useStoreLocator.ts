import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { checkLocation } from '@/platform/Position';
import { isHybris } from '@/root';
import { LocationUtils } from '../LocationUtils';
import { StoreLocatorActions } from '../state/StoreLocatorActions';
import { StoreLocatorSelector } from '../state/StoreLocatorSelector';
import { byDistance, findStore, numbered } from '../storeList';
import { useShopperPosition } from './useShopperPosition';

/** The first option of each list. */
const ALL = 'all';

/** The country's stores by region and town, the nearest first where the position is known. */
export function useStoreLocator() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const all = useSelector(StoreLocatorSelector.getServiceList);
  const regions = useSelector(StoreLocatorSelector.getLocationDropdownList);
  const isLoading = useSelector(StoreLocatorSelector.isLoading);
  const error = useSelector(StoreLocatorSelector.getError);
  const [region, setRegion] = useState('');
  const [town, setTown] = useState('');
  const [selectedCode, select] = useState('');
  const { position, find } = useShopperPosition(false);

  const load = () => dispatch(StoreLocatorActions.getLocation());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    load();
    // Looking at stores never triggers the question for the position.
    checkLocation().then((permission) => permission === 'granted' && find());
  }, []);

  const stores = useMemo(() => {
    const inRegion = LocationUtils.storeList(all, region);
    const found = LocationUtils.storesListIn(inRegion, town);
    return numbered(position ? byDistance(found, position) : found);
  }, [all, region, town, position]);

  const withStores = regions.filter(
    ({ value, label }) => LocationUtils.storeList(all, isHybris ? value : label).length > 0,
  );
  return {
    stores,
    position,
    selected: findStore(stores, selectedCode),
    select: (code = '') => select(code),
    load,
    isLoading: isLoading && all.length === 0,
    error: all.length === 0 ? error : '',
    header: {
      locationList: [
        { value: ALL, label: t('discovery:allStores') },
        // Broadleaf knows a store's region by name only.
        ...withStores.map(({ value, label }) => ({ value: isHybris ? value : label, label })),
      ],
      selectedLocation: region,
      locationLabel: LocationUtils.getLocationLabel(t),
      onLocationSelect: (value: string) => {
        setRegion(value === ALL ? '' : value);
        setTown('');
        select('');
      },
      isOmbrinIn:
        isHybris && ConfigHelper.getConceptName() === 'ombrin' && ConfigHelper.getCountryCode() === 'in',
      subLocationList: [
        { value: ALL, label: t('discovery:allTowns') },
        ...LocationUtils.getServiceList(all, region),
      ],
      selectedSubLocation: town,
      subLocationLabel: t('common:selectCity'),
      onSubLocationSelect: (value: string) => {
        setTown(value === ALL ? '' : value);
        select('');
      },
    },
  };
}
