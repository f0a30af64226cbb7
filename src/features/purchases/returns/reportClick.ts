import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { ClickEvents } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Tells the personalisation engine of a press that one of its experiments is about. */
export function reportClick(eventName: keyof typeof ClickEvents): void {
  if (isHybris) StoreProviderService.getStore().dispatch(ExperimentActions.sendABTestEvent({ eventName }));
}
