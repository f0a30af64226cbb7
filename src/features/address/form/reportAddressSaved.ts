import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { dispatch } from '@/store/dispatch';

export function reportAddressSaved(isNew: boolean, isForOrder = false): void {
  const { add_addres_from_Shipping_screen, add_addres_from_myaccount_screen, update_address } = ClickEvents;
  const addedEvent = isForOrder ? add_addres_from_Shipping_screen : add_addres_from_myaccount_screen;
  dispatch(ExperimentActions.sendRecommendationClickEvent(isNew ? addedEvent : update_address));
}
