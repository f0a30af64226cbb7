import { join, values } from '../accessor';
import { installedApp, versionFile } from '../versionFile';
import { isForceUpgrade, isMarked } from '../versionRules';

/** The version file's settings for the whole app. Broadleaf's callers read two of the three by a call. */
export const launchAccessors = join(
  values({
    isMaintenance: () => isMarked(versionFile.current(), 'isMaintenance', installedApp()),
  }),
  {
    isForceUpgrade: () => isForceUpgrade(versionFile.current(), installedApp()),
    isConceptDisabled: () => isMarked(versionFile.current(), 'isConceptDisabled', installedApp()),
  },
);
