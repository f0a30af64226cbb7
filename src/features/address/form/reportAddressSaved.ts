import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { StoreProviderService } from '@/store/StoreProviderService';

export function reportAddressSaved(isNew: boolean, isForOrder = false): void {
  const { add_addres_from_Shipping_screen, add_addres_from_myaccount_screen, update_address } = ClickEvents;
  const addedEvent = isForOrder ? add_addres_from_Shipping_screen : add_addres_from_myaccount_screen;
  const name = isNew ? addedEvent : update_address;
  StoreProviderService.getStore().dispatch(ExperimentActions.sendRecommendationClickEvent({ name }));
}
