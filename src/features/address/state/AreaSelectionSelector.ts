import { plainAreaCode } from '../models/areaCode';
import { type AreaSelectionState, initialAreaSelectionState } from './areaSelectionReducer';

interface State {
  areaSelection?: AreaSelectionState;
}

const read =
  <Field extends keyof AreaSelectionState>(field: Field) =>
  ({ areaSelection = initialAreaSelectionState }: State): AreaSelectionState[Field] =>
    areaSelection[field];

/** Milliseconds before shoppers who declined are asked again: a month. */
const PAUSE = 30 * 24 * 3_600_000;

/** The chosen delivery area. */
export const AreaSelectionSelector = {
  getAreaCode: read('areaCode'),
  /** The code without its country, as back ends want it. */
  getPlainAreaCode: (state: State): string => plainAreaCode(read('areaCode')(state)),
  getAreaName: read('areaName'),
  getRegionCode: read('regionCode'),
  getRmsStoreCode: read('rmsStoreCode'),
  getSelectedAddressId: read('selectedAddressId'),
  isAreaWanted({ areaSelection = initialAreaSelectionState }: State): boolean {
    const { areaCode, lastDateOfLocationPrompt: last } = areaSelection;
    return areaCode === '' && !(last && Date.now() - Date.parse(last) < PAUSE);
  },
};
