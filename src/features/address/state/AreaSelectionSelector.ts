import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { plainAreaCode } from '../models/areaCode';
import { RegionAndArea } from '../models/RegionAndArea';
import { type AreaSelectionState, initialAreaSelectionState } from './areaSelectionReducer';

interface State {
  areaSelection?: AreaSelectionState;
}

const read =
  <Field extends keyof AreaSelectionState>(field: Field) =>
  ({ areaSelection = initialAreaSelectionState }: State): AreaSelectionState[Field] =>
    areaSelection[field];

/** Whoever has not wanted to say is asked again after a month. */
const PAUSE = 30 * 24 * 3_600_000;

const getAreaAndRegions = createSelector(read('areaAndRegions'), (areas) =>
  ObjectMapper.deserializeArray(RegionAndArea, areas),
);

/** Where the shopper wants things brought. */
export const AreaSelectionSelector = {
  getAreaCode: read('areaCode'),
  /** Without the country, as back ends ask for it. */
  getPlainAreaCode: (state: State): string => plainAreaCode(read('areaCode')(state)),
  getAreaName: read('areaName'),
  getAreaNameLoading: (state: State): boolean => read('loaders')(state).areaName,
  getAreaNameError: (state: State): string => read('error')(state).areaName,
  getRegionCode: read('regionCode'),
  getRmsStoreCode: read('rmsStoreCode'),
  getWareHouseCode: read('wareHouseCode'),
  getSelectedAddressId: read('selectedAddressId'),
  getAreaAndRegions,
  /** Areas that a store nearby serves within hours. */
  getFFSAreaCodes: createSelector(getAreaAndRegions, (areas) =>
    areas.filter(({ rmsStoreCode }) => rmsStoreCode !== '').map(({ areaCode }) => areaCode),
  ),
  getActiveDeliveryZones: read('activeDeliveryZones'),
  getSelectedZoneDetails: read('zone'),
  getCountryDBCode: read('countryDbCode'),
  getReverseGeocodeLocation: read('selectedEmirateDetails'),
  getUpdateMapLocation: read('updateMapLocationData'),
  getAreaSelectionABTestingValue: read('areaSelectionABTesting'),
  isAreaWanted({ areaSelection = initialAreaSelectionState }: State): boolean {
    const { areaCode, lastDateOfLocationPrompt: last } = areaSelection;
    return areaCode === '' && !(last && Date.now() - Date.parse(last) < PAUSE);
  },
  /** A read, whatever its name says. */
  saveLastDateOfLocationPrompt: read('lastDateOfLocationPrompt'),
  getEarlyDeliveryTag: read('isEnabledEarlyDeliveryTag'),
  getFulfilmentPayload: read('fulfillmentPayload'),
};
