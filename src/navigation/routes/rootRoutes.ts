import { isHybris } from '@/root';
import { appLevel } from './appRoutes';
import { onBoarding } from './onBoarding';
import { type RouteTable, routes } from './routeTable';

export const rootTable = {
  splash: 'LaunchScreen',
  onBoarding,
  app: appLevel,
  appMaintenance: 'AppMaintenanceScreen',
  appUpgrade: 'AppUpgradeScreen',
  decommission: 'DecommissionScreen',
  ...(!isHybris && { appConfigError: 'AppConfigErrorScreen' }),
} satisfies RouteTable;

/** Only one of these exists at a time. Opening another closes everything. */
export const rootRoutes = routes(rootTable);
