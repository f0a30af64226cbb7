import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { installedApp, versionFile } from '@/config/versionFile';
import { launchOptionFor } from '@/config/versionRules';
import type { RouteKey } from '@/navigation/RouteKey';
import { isHybris } from '@/root';

const { Maintenance, ForceUpdate, Decommission, Unknown, BadUrl } = AppLaunchOptions;

/** Screens that replace the app when it may not start. */
export const launchStacks: Partial<Record<AppLaunchOption, RouteKey>> = {
  [Maintenance]: 'appMaintenance',
  [ForceUpdate]: 'appUpgrade',
  [Decommission]: 'decommission',
  ...(!isHybris && { [Unknown]: 'appConfigError', [BadUrl]: 'appConfigError' }),
};

/** The screen for a shop that its version file has closed. */
export function closedStack(): RouteKey | undefined {
  const file = versionFile.current();
  return file && launchStacks[launchOptionFor(file, installedApp())];
}
