import type { LaunchFacts } from './launchFacts';
import type { Step } from './steps';

/** Which screen a start leads to. The first rule that holds decides. */
export interface StartRule {
  opens: Step | 'deptSelectionOnBoarding' | 'app';
  when: (facts: LaunchFacts) => boolean;
  /** What becomes of the department that the app opens on; it stays as it is without this. */
  department?: 'fallback' | 'forgotten';
}
