import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Option } from '@/components/form/Option';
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
const chosen = (value: Option['value']): string => (value === ALL ? '' : String(value));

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
  const isFoundByTown =
    isHybris && ConfigHelper.getConceptName() === 'ombrin' && ConfigHelper.getCountryCode() === 'in';
  return {
    stores,
    position,
    selected: findStore(stores, selectedCode),
    select: (code = '') => select(code),
    load,
    isLoading: isLoading && all.length === 0,
    error: all.length === 0 ? error : '',
    header: {
      region: {
        data: [
          { value: ALL, label: t('discovery:allStores') },
          // Broadleaf knows a store's region by name only.
          ...withStores.map(({ value, label }) => ({ value: isHybris ? value : label, label })),
        ],
        value: region,
        placeholder: LocationUtils.getLocationLabel(t),
        onDonePress(value: Option['value']) {
          setRegion(chosen(value));
          setTown('');
          select('');
        },
      },
      town: isFoundByTown
        ? {
            data: [
              { value: ALL, label: t('discovery:allTowns') },
              ...LocationUtils.getServiceList(all, region),
            ],
            value: town,
            placeholder: t('common:selectCity'),
            disable: !region,
            onDonePress(value: Option['value']) {
              setTown(chosen(value));
              select('');
            },
          }
        : undefined,
    },
  };
}
