import { plainAreaCode } from '../models/areaCode';
import { type AreaSelectionState, initialAreaSelectionState } from './areaSelectionReducer';

interface State {
  areaSelection?: AreaSelectionState;
}

const selectField =
  <Field extends keyof AreaSelectionState>(field: Field) =>
  ({ areaSelection = initialAreaSelectionState }: State): AreaSelectionState[Field] =>
    areaSelection[field];

/** Milliseconds before shoppers who declined are asked again: a month. */
const PROMPT_PAUSE = 30 * 24 * 3_600_000;

export const AreaSelectionSelector = {
  getAreaCode: selectField('areaCode'),
  /** The code without its country, as back ends want it. */
  getPlainAreaCode: (state: State): string => plainAreaCode(selectField('areaCode')(state)),
  getAreaName: selectField('areaName'),
  getRegionCode: selectField('regionCode'),
  getRmsStoreCode: selectField('rmsStoreCode'),
  getSelectedAddressId: selectField('selectedAddressId'),
  isAreaPromptDue({ areaSelection = initialAreaSelectionState }: State): boolean {
    const { areaCode, lastDateOfLocationPrompt: lastPrompt } = areaSelection;
    return areaCode === '' && !(lastPrompt && Date.now() - Date.parse(lastPrompt) < PROMPT_PAUSE);
  },
};
