import { ConfigManager } from '@/api/configuration/ConfigManager';
import { refreshVersionFile } from '@/api/configuration/loadConfiguration';
import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { applyChangedSections } from '../developer/developerOptions';
import { closedStack, launchStacks } from './launchStacks';

const { Unknown, BadUrl } = AppLaunchOptions;

let hasBooted = false;

async function load(): Promise<AppLaunchOption> {
  // The first load has already begun in `firstRequests`.
  const loading = hasBooted ? ConfigManager.reload() : ConfigManager.load();
  hasBooted = true;
  return loading;
}

/** While this mark is set, links from outside are not opened. */
const markFailure = (hasFailed: boolean): Promise<void> =>
  hasFailed
    ? LocalStorage.set(LocalStorageKeys.GLOBAL_CONFIG_ERROR, true)
    : LocalStorage.remove(LocalStorageKeys.GLOBAL_CONFIG_ERROR);

/** The top route; undefined during a start, which checks by itself whether the shop is open. */
function routeOnScreen(): RouteKey | undefined {
  const state = NavigationService.navigation?.getRootState();
  const openStack = state?.routes[state.index].name as RouteKey | undefined;
  return openStack === 'splash' ? undefined : openStack;
}

async function followVersionFile(): Promise<void> {
  if (!routeOnScreen() || (await refreshVersionFile()) === Unknown) return;
  // The check takes time: a start may have begun meanwhile.
  const openStack = routeOnScreen();
  if (!openStack) return;
  const closingScreen = closedStack();
  if (closingScreen && closingScreen !== openStack) NavigationService.navigationToScreen(closingScreen);
  if (!closingScreen && Object.values(launchStacks).includes(openStack)) {
    NavigationService.navigationToScreen('splash');
  }
}

/** Loads everything for the first screen, and watches whether the shop is open. */
export const BootUpSystemService = {
  /** Decides how the app may start. Rejects when no configuration can be loaded. */
  async boot(): Promise<AppLaunchOption> {
    try {
      const option = await load();
      await markFailure(option === Unknown || option === BadUrl);
      applyChangedSections();
      return option;
    } catch (error) {
      await markFailure(true);
      throw error;
    }
  },
  /** Closes or opens the shop as the version file now says. Without an answer nothing changes. */
  checkStatus: (): Promise<void> =>
    followVersionFile().catch((error) => Logger.info('The version file could not be read', error)),
};
