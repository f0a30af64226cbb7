/*
 * Runs launch against the sandbox service and checks the route it opens, the result it returns and
 * the flags it leaves in storage. The setup describes a returning shopper with all steps done, so
 * a test changes only what it is about. The last group covers checkStatus, which looks at the shop
 * again when the app comes back to the foreground.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { versionFile } from '@/config/versionFile';
import { common } from '@/i18n/en/common';
import { I18nService } from '@/i18n/I18nService';
import { firstPage } from '@/navigation/firstPage';
import { NavigationService } from '@/navigation/NavigationService';
import { Connectivity } from '@/platform/Connectivity';
import { appRoot, isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { SharedStorage } from '@/storage/SharedStorage';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { isTrackingInProgress } from '@/utils/performance/traces';
import { BootUpSystemService } from './BootUpSystemService';
import { launch } from './launch';
import { idleTasks } from './launchTasks';
import { startLaunchTraces } from './startLaunchTraces';
import { STEP_FLAGS } from './steps';

const service = () => sandbox.shared.settingsOf('commerce');
/**
 * Name of the route opened last, or undefined if none was opened, which some cases expect.
 */
const lastScreen = () => vi.mocked(NavigationService.navigationToScreen).mock.lastCall?.[0];
/**
 * Already resolved, so no start in these tests waits for a film.
 */
const introduction = Promise.resolve();

beforeEach(async () => {
  // Must come before the spies below, which it would otherwise remove. It also clears the calls
  // that lastScreen reads.
  vi.restoreAllMocks();
  startStore();
  await I18nService.init();
  versionFile.use(undefined);
  vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
  for (const flag of Object.values(STEP_FLAGS)) await LocalStorage.set(flag, true);
  await LocalStorage.set(Keys.defaultDepartment, '/department/women');
  // A choice without a time counts as expired, and the start might then open something other than
  // the app.
  await LocalStorage.set(Keys.deptSelectedTimeStamp, Date.now());
});

// Runs first, because nothing waits once a page is drawn.
test('tasks that can wait begin once the first page is shown', async () => {
  // Replacing the entry works because launch reads the table only after the first page is shown.
  const task = vi.spyOn(idleTasks, 'explainSignOut');
  await launch(introduction);
  expect(task).not.toHaveBeenCalled();
  firstPage.markShown();
  await vi.waitFor(() => expect(task).toHaveBeenCalledOnce());
});

test('the host can read which root has started', async () => {
  await launch(introduction);
  await vi.waitFor(async () =>
    expect(await SharedStorage.get(isHybris ? 'appRootTagHybris' : 'appRootTag')).toBe(appRoot),
  );
});

const app = 'app';
/**
 * Where this is undefined, no screen exists for an unreadable configuration: launch opens nothing
 * and returns status false.
 */
const noWay = isHybris ? undefined : 'appConfigError';

// Each row gives the name of the start, the faults of the service and the expected route.
test.each<[string, Record<string, string>, string | undefined]>([
  ['everything working', {}, app],
  ['a damaged configuration', { configuration: 'web page' }, app],
  ['maintenance', { versionFile: 'maintenance' }, 'appMaintenance'],
  ['an old version', { versionFile: 'force update' }, 'appUpgrade'],
  ['a closed shop', { versionFile: 'switched off' }, 'decommission'],
  ['an empty version file', { versionFile: 'empty' }, noWay],
  ['a network that wants a sign-in', { versionFile: 'web page' }, noWay],
  ['a failing gateway', { versionFile: 'failing' }, noWay],
  ['a failing configuration', { configuration: 'failing' }, noWay],
])('a start with %s opens the right page, or fails and makes links wait', async (_, switches, route) => {
  service().switches = switches;
  const { status } = await launch(introduction);
  expect(lastScreen()).toBe(route);
  // A closing page counts as a successful start too: maintenance gives status true, and only a
  // start without any screen gives false.
  expect(status, 'else the shopper is offered to try again').toBe(route !== undefined);
  expect(Boolean(await LocalStorage.get(Keys.GLOBAL_CONFIG_ERROR))).toBe(route === noWay);
});

test.each([
  ['the store still says that it is online', false],
  ['the phone notices it only after a moment', null],
])('without a connection the app does not start, even if %s', async (_, isConnected) => {
  // The first question gets the answer of the row, later ones get false. With null the start goes
  // on, because only false counts as offline. The lost requests then make it fail, and the second
  // question brings the message.
  vi.spyOn(Connectivity, 'fetch')
    .mockResolvedValue({ isConnected: false, type: 'none' })
    .mockResolvedValueOnce({ isConnected, type: 'unknown' });
  sandbox.shared.faults.push({ path: '/', times: 99, delay: 0, failure: 'lost' });
  expect(await launch(introduction)).toEqual({ status: false, message: common.noConnection });
});

test('a start for which each answer is lost once opens the app', async () => {
  // A guest of the other root needs no token yet.
  for (const path of ['/ver/', 'config', ...(isHybris ? ['/oauth/token'] : [])])
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  expect((await launch(introduction)).status).toBe(true);
  expect(lastScreen()).toBe(app);
  // An empty list proves that each fault was met, so the start did repeat those requests.
  expect(sandbox.shared.faults).toEqual([]);
});

test.each([true, false])('reports are right if the country is chosen: %s', async (isChosen) => {
  if (!isChosen) await LocalStorage.remove(STEP_FLAGS.countryLanguage);
  // Comes before launch, which can only cancel a trace that is already running.
  await startLaunchTraces();
  await launch(introduction);
  await allQuiet();
  expect(isTrackingInProgress('appLaunchToHomeScreen'), 'a choice is no loading').toBe(isChosen);
  const kinds = sandbox.shared.events.map(({ kind }) => kind);
  expect(kinds.includes('TrackCountryLanguage'), 'the default country is a guess').toBe(isChosen);
});

test('after a failure the next try starts the app', async () => {
  service().switches = { versionFile: 'failing' };
  await launch(introduction);
  service().switches = {};
  expect((await launch(introduction)).status).toBe(true);
  expect(lastScreen()).toBe(app);
  // A successful start must also take back the error flag that the failed one left.
  expect(await LocalStorage.get(Keys.GLOBAL_CONFIG_ERROR)).toBeNull();
});

describe('when the app returns to the foreground', () => {
  // Pretends that the named screen is open, with just the part of the navigation state that holds
  // the current route.
  const showScreen = (name: string) =>
    vi.spyOn(NavigationService, 'navigation', 'get').mockReturnValue({
      getRootState: () => ({ index: 0, routes: [{ name }] }),
    } as never);

  // Each row gives the title, the screen that is open, the state of the version file and the route
  // expected afterwards.
  test.each([
    ['a shop that has closed shows the maintenance page', app, 'maintenance', 'appMaintenance'],
    ['a shop that has opened again starts anew', 'appMaintenance', 'normal', 'splash'],
    ['an open shop stays as it is', app, 'normal', undefined],
    ['a shop whose state cannot be read stays as it is', app, 'failing', undefined],
    ['a start that is still running is left alone', 'splash', 'maintenance', undefined],
  ])('%s', async (_, screenName, state, expected) => {
    showScreen(screenName);
    service().switches = { versionFile: state };
    await BootUpSystemService.checkStatus();
    expect(lastScreen()).toBe(expected);
  });

  test('a shop that has opened again starts only once, even after two quick returns', async () => {
    showScreen('appMaintenance');
    service().switches = { versionFile: 'normal' };
    // Opening a screen also makes it the current one, so the slower check finds splash instead of
    // appMaintenance and leaves the start alone.
    const open = vi.mocked(NavigationService.navigationToScreen).mockImplementation(showScreen);
    await Promise.all([BootUpSystemService.checkStatus(), BootUpSystemService.checkStatus()]);
    expect(open).toHaveBeenCalledOnce();
  });
});
