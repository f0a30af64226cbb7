/*
 * Holds the version file last given to versionFile.use in a module variable, which stays undefined
 * until then, and builds the address of such a file from the root, the kind of build, the country
 * and the concept.
 */
import { LocaleService } from '@/i18n/LocaleService';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { isHybris } from '@/root';
import { getConceptName, isDebugBuild } from './build';
import type { InstalledApp, VersionFile } from './versionRules';

let currentFile: VersionFile | undefined;

/** The version file of this start. */
export const versionFile = {
  current: (): VersionFile | undefined => currentFile,
  use(file: VersionFile | undefined): void {
    currentFile = file;
  },
};

export const installedApp = (): InstalledApp => ({ os: Device.os, appVersion: Device.appVersion });

function versionBaseUrl(): string {
  if (!isHybris) {
    return `${isDebugBuild() ? BuildConfig.VERSION_BASE_URL_UAT_V2 : BuildConfig.VERSION_BASE_URL_PROD_V2}/`;
  }
  return isDebugBuild() ? `${BuildConfig.VERSION_BASE_URL_UAT}/` : `${BuildConfig.API_BASE_URL}/mobile/`;
}

export function versionFileAddress(): string {
  // A debug build in the Hybris root reads VERSION_BASE_URL_UAT + "/reactapps/ver/ae/zento.json";
  // the other three combinations use "rn".
  const folder = isHybris && isDebugBuild() ? 'reactapps' : 'rn';
  return `${versionBaseUrl()}${folder}/ver/${LocaleService.current().country}/${getConceptName()}.json`;
}
