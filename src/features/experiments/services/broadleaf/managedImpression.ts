import { StoreProviderService } from '@/store/StoreProviderService';
import { RecommendationActions } from '../../state/RecommendationActions';
import { RecommendationSelector } from '../../state/RecommendationSelector';
import { tellEngine } from '../askEngine';
import { engineEvents } from '../engineEvents';

/** Tells the engine once that the shopper has met the search that it chose. */
export function trackManagedImpressionForBloomreachExperience(): void {
  const { getState, dispatch } = StoreProviderService.getStore();
  const id = RecommendationSelector.bloomreachManagedExpReqId(getState());
  if (!id || RecommendationSelector.isBloomreachMangedSessionTracked(getState())) return;
  tellEngine(() => [engineEvents.sendManagedImpressionsEvent([id])]);
  dispatch(RecommendationActions.setBloomreachMangedImpressionTracked(true));
}
