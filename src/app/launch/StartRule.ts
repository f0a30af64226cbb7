import type { LaunchFacts } from './launchFacts';
import type { Step } from './steps';

/** A rule for the first screen. The first one that holds decides. */
export interface StartRule {
  opens: Step | 'deptSelectionOnBoarding' | 'app';
  when: (facts: LaunchFacts) => boolean;
  /** The shopper chooses a department anew. */
  forgetsDepartment?: true;
}
