import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { ClickEvents } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Reports a press that an experiment measures to the personalisation engine. */
export function reportClick(eventName: keyof typeof ClickEvents): void {
  if (isHybris) StoreProviderService.getStore().dispatch(ExperimentActions.sendABTestEvent({ eventName }));
}
