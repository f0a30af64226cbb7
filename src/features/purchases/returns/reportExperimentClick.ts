import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { ClickEvents } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';

/** Reports a press that an experiment measures to the personalisation engine. */
export function reportExperimentClick(eventName: keyof typeof ClickEvents): void {
  if (isHybris) dispatch(ExperimentActions.sendABTestEvent(eventName));
}
