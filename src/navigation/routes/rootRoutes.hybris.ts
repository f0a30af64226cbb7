import { appLevel } from './appRoutes';
import { onBoarding } from './onBoarding';
import { routes } from './routeTable';

/** One stack holds them; opening one resets it. */
export const rootRoutes = routes({
  splash: 'LaunchScreen',
  onBoarding,
  app: appLevel,
  appMaintenanceStack: 'AppMaintenanceScreen',
  appUpgradeStack: 'AppUpgradeScreen',
  appDecommissionStack: 'DecommissionScreen',
});
