import { StoreProviderService } from '@/store/StoreProviderService';
import { ExperimentActions } from '../../state/ExperimentActions';
import { ExperimentSelector } from '../../state/ExperimentSelector';
import { reportToEngine } from '../askEngine';
import { engineEvents } from '../engineEvents';

/** Reports to the engine once that the shopper has used the search engine that it chose. */
export function trackManagedImpressionForBloomreachExperience(): void {
  const { getState, dispatch } = StoreProviderService.getStore();
  const id = ExperimentSelector.bloomreachManagedExpReqId(getState());
  if (!id || ExperimentSelector.isBloomreachManagedSessionTracked(getState())) return;
  reportToEngine(() => [engineEvents.sendManagedImpressionsEvent([id])]);
  dispatch(ExperimentActions.setBloomreachManagedImpressionTracked(true));
}
