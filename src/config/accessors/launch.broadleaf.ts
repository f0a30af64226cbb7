import { join, values } from '../accessor';
import { installedApp, versionFile } from '../versionFile';
import { isForceUpgrade, isMarked } from '../versionRules';

/** What the version file says of the app as a whole. This root's callers ask two of the three by a call. */
export const launchAccessors = join(
  values({
    isMaintenance: () => isMarked(versionFile.current(), 'isMaintenance', installedApp()),
  }),
  {
    isForceUpgrade: () => isForceUpgrade(versionFile.current(), installedApp()),
    isConceptDisabled: () => isMarked(versionFile.current(), 'isConceptDisabled', installedApp()),
  },
);
