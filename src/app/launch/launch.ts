import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { ConfigHelper } from '@/config/ConfigHelper';
import { countLaunch } from '@/features/account/onboarding/launchCount';
import { CONSENT_KEYS } from '@/features/session/consent/consentKeys';
import { AuthService } from '@/features/session/services/AuthService';
import { attempt } from '@/features/session/state/attempt';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { firstPage } from '@/navigation/firstPage';
import { NavigationService } from '@/navigation/NavigationService';
import { fetchAhead } from '@/navigation/screenCode';
import { Connectivity } from '@/platform/Connectivity';
import { HostLaunch } from '@/platform/HostLaunch';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import type { RequestResult } from '@/store/request';
import { untilDone } from '@/store/untilDone';
import { Logger } from '@/utils/Logger';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { cancelTracking, endPerformanceTracking } from '@/utils/performance/traces';
import { BootUpSystemService } from './BootUpSystemService';
import { isStepDone } from './launchFacts';
import { launchStacks } from './launchStacks';
import { idleTasks, launchTasks } from './launchTasks';
import { openStartScreen, prepareNextStartScreen } from './prepareNextStartScreen';
import { takeLaunchChoices } from './takeLaunchChoices';

const { Onboard, BadObj, Unknown } = AppLaunchOptions;

/** Lets the consent prompts appear again. */
const forgetConsents = () => Promise.all(CONSENT_KEYS.map((key) => LocalStorage.set(key, false)));

const ONE_FRAME_MS = 16;

const boot = (): Promise<AppLaunchOption> =>
  BootUpSystemService.boot().catch((error) => {
    Logger.warn('The configuration could not be loaded', error);
    return Unknown;
  });

/** Runs the tasks side by side. A failed one stops neither the others nor the start. */
function startAll(tasks: Record<string, () => unknown>): void {
  for (const [name, run] of Object.entries(tasks)) {
    attempt(name, run);
  }
}

/** Home is requested while the session is being restored. */
const preloadHome = async () =>
  (await import('@/features/content/department/departmentLoader')).preloadHome();

/** Decides what the shopper sees. Hybris asks about members once their profile is there. */
async function requestSegments(): Promise<void> {
  if (!isHybris || !(await StorageService.isLoggedInUser())) dispatch(UserActions.fetchUserSegmentation());
}

async function openShopWithSession(introduction: Promise<void>): Promise<RequestResult> {
  await takeLaunchChoices();
  startAll(launchTasks);
  const firstScreen = await prepareNextStartScreen();
  // The session belongs to a country, so it waits until one is chosen.
  if (firstScreen.opens !== 'countryLanguage') {
    if (firstScreen.opens === 'app') startAll({ preloadHome });
    startAll({ countLaunch, requestSegments });
    const session = await AuthService.restore();
    if (!session.status) return session;
    // Rendering blocks everything else, so the page's first requests are sent before it.
    await pause(ONE_FRAME_MS);
  }
  if (ConfigHelper.isSplashVideoEnabled()) await introduction;
  endPerformanceTracking(PagePerfBreakPoints.SPLASH_PAGE_LOAD);
  // The time for a choice is no loading time.
  if (firstScreen.opens !== 'app') cancelTracking(PagePerfBreakPoints.APP_LAUNCH_TO_HOME);
  await openStartScreen(firstScreen);
  firstPage.whenShown().then(() => {
    for (const [name, run] of Object.entries(idleTasks)) untilDone(name, run);
  });
  if (!firstScreen.forgetsDepartment) startAll({ forgetConsents });
  return { status: true, message: '' };
}

/** Asks the phone, since the store knows only after the phone's first report. */
const isOffline = (): Promise<boolean> =>
  Connectivity.fetch().then(
    ({ isConnected }) => isConnected === false,
    () => false,
  );

async function bootIfOnline(): Promise<AppLaunchOption> {
  if (await isOffline()) return Unknown;
  // Loads the next screen's code in parallel with the configuration.
  fetchAhead((await isStepDone('countryLanguage')) ? 'HomeScreen' : 'CountryLanguageScreen');
  return boot();
}

async function startApp(introduction: Promise<void>): Promise<RequestResult> {
  const option = await bootIfOnline();
  // Asked again, because some phones notice only after a moment that they are offline.
  if (option === Unknown && (await isOffline())) {
    return { status: false, message: I18nService.t('common:noConnection') };
  }
  const closingScreen = launchStacks[option];
  // A damaged remote configuration is replaced by the built-in one.
  if (option === Onboard || option === BadObj) return openShopWithSession(introduction);
  if (closingScreen) NavigationService.navigationToScreen(closingScreen);
  return { status: Boolean(closingScreen), message: '' };
}

/** The steps from the launch picture to the first screen. After a failure, resolves with the text for the shopper. */
export async function launch(introduction: Promise<void>): Promise<RequestResult> {
  try {
    return await startApp(introduction);
  } catch (error) {
    Logger.error('The start failed', error);
    return { status: false, message: '' };
  } finally {
    HostLaunch.hideImage();
  }
}
