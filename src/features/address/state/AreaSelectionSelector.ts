import { plainAreaCode } from '../models/areaCode';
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

/** Where the shopper wants things brought. */
export const AreaSelectionSelector = {
  getAreaCode: read('areaCode'),
  /** Without the country, as back ends ask for it. */
  getPlainAreaCode: (state: State): string => plainAreaCode(read('areaCode')(state)),
  getAreaName: read('areaName'),
  getRegionCode: read('regionCode'),
  getRmsStoreCode: read('rmsStoreCode'),
  getSelectedAddressId: read('selectedAddressId'),
  getActiveDeliveryZones: read('activeDeliveryZones'),
  getSelectedZoneDetails: read('zone'),
  isAreaWanted({ areaSelection = initialAreaSelectionState }: State): boolean {
    const { areaCode, lastDateOfLocationPrompt: last } = areaSelection;
    return areaCode === '' && !(last && Date.now() - Date.parse(last) < PAUSE);
  },
};
