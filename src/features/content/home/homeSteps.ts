import { NavigationService } from '@/navigation/NavigationService';
import { pause } from '@/platform/pause';
import { untilDone } from '@/store/untilDone';
import type { DepartmentHost } from '../department/departmentLoader';

/** A task after the home page has opened. It runs even if others fail. */
interface HomeStep {
  /** Names the step in the log. */
  name: string;
  run: () => unknown;
  /** The next step waits for it, as after a question to the shopper. */
  isAwaited?: boolean;
}

/** The root's own tasks and reports around the home page. */
export interface HomeStart extends Pick<DepartmentHost, 'onOpen' | 'onShown'> {
  /** The slots of a department's page in drawing order. If empty, the order of the content is used. */
  slotOrder: (departmentId: string) => readonly string[];
  steps: HomeStep[];
  /** The page's own tab was pressed. */
  onTabPress?: () => void;
}

/** False when the page is only drawn again behind another tab, as after a sign-out: nobody views it then. */
export const isHomeInFront = (): boolean => NavigationService.getCurrentScreen() === 'home';

/** Milliseconds after which an unanswered question no longer delays the next step. */
const TIMEOUT_MS = 3000;

/** Resolves with the work, or when that takes too long. */
export const waitBriefly = (work: Promise<unknown>): Promise<unknown> =>
  Promise.race([work, pause(TIMEOUT_MS)]);

export async function runSteps(steps: HomeStep[], isWanted: () => boolean): Promise<void> {
  for (const step of steps) {
    if (!isWanted()) return;
    const end = untilDone(step.name, step.run, isWanted);
    if (step.isAwaited) await waitBriefly(end);
  }
}
