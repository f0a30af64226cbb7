import { appLevel } from './appRoutes';
import { onBoarding } from './onBoarding';
import { routes } from './routeTable';

/** The trees between which the root switches; only the current one exists. */
export const rootRoutes = routes({
  splash: 'LaunchScreen',
  onBoarding,
  app: appLevel,
  appMaintenanceScreen: 'AppMaintenanceScreen',
  AppUpgradeScreen: 'AppUpgradeScreen',
  AppConfigErrorScreen: 'AppConfigErrorScreen',
  decommissionSceen: 'DecommissionScreen',
});
