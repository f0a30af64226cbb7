import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { installedApp, versionFile } from '@/config/versionFile';
import { launchOptionFor } from '@/config/versionRules';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';

const { Maintenance, ForceUpdate, Decommission, Unknown, BadUrl } = AppLaunchOptions;

/** What is shown in place of the app when it may not start. */
export const launchStacks: Partial<Record<AppLaunchOption, string>> = isHybris
  ? {
      [Maintenance]: RouteNames.appMaintenanceStack,
      [ForceUpdate]: RouteNames.appUpgradeStack,
      [Decommission]: RouteNames.appDecommissionStack,
    }
  : {
      [Maintenance]: RouteNames.appMaintenanceScreen,
      [ForceUpdate]: RouteNames.AppUpgradeScreen,
      [Decommission]: RouteNames.decommissionSceen,
      [Unknown]: RouteNames.AppConfigErrorScreen,
      [BadUrl]: RouteNames.AppConfigErrorScreen,
    };

/** The screen that stands for a shop which its version file has closed. */
export function closedStack(): string | undefined {
  const file = versionFile.current();
  return file && launchStacks[launchOptionFor(file, installedApp())];
}
