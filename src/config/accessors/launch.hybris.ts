import { values } from '../accessor';
import { installedApp, versionFile } from '../versionFile';
import { isForceUpgrade, isMarked } from '../versionRules';

/** What the version file says of the app as a whole. */
export const launchAccessors = values({
  isMaintenance: () => isMarked(versionFile.current(), 'isMaintenance', installedApp()),
  isForceUpgrade: () => isForceUpgrade(versionFile.current(), installedApp()),
  isConceptDisabled: () => isMarked(versionFile.current(), 'isConceptDisabled', installedApp()),
});
