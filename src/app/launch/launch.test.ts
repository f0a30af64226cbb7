import { beforeEach, describe, expect, test, vi } from 'vitest';
import { NO_INTERNET_ERROR_MESSAGE } from '@/api/HttpConstants';
import { versionFile } from '@/config/versionFile';
import { firstPage } from '@/navigation/firstPage';
import { NavigationService } from '@/navigation/NavigationService';
import { Connectivity } from '@/platform/Connectivity';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { BootUpSystemService } from './BootUpSystemService';
import { launch } from './launch';
import { idleTasks } from './launchTasks';
import { STEP_FLAGS } from './steps';

const service = () => sandbox.shared.settingsOf('commerce');
const opened = () => vi.mocked(NavigationService.navigationToScreen).mock.lastCall?.[0];
const introduction = Promise.resolve();

beforeEach(async () => {
  vi.restoreAllMocks();
  startStore();
  versionFile.use(undefined);
  vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue();
  for (const flag of Object.values(STEP_FLAGS)) await LocalStorage.set(flag, true);
  await LocalStorage.set(Keys.defaultDepartment, '/department/women');
  await LocalStorage.set(Keys.deptSelectedTimeStamp, Date.now());
});

// Runs first, because nothing waits once a page is drawn.
test('what can wait begins when the first page stands', async () => {
  const task = vi.spyOn(idleTasks, 'explainSignOut');
  await launch(introduction);
  expect(task).not.toHaveBeenCalled();
  firstPage.markShown();
  await vi.waitFor(() => expect(task).toHaveBeenCalledOnce());
});

const app = 'app';
const noWay = isHybris ? undefined : 'appConfigError';

test.each<[string, Record<string, string>, string | undefined]>([
  ['all is well', {}, app],
  ['a damaged configuration', { configuration: 'web page' }, app],
  ['maintenance', { versionFile: 'maintenance' }, 'appMaintenance'],
  ['an old version', { versionFile: 'force update' }, 'appUpgrade'],
  ['a closed shop', { versionFile: 'switched off' }, 'decommission'],
  ['an empty version file', { versionFile: 'empty' }, noWay],
  ['a network that wants a sign-in', { versionFile: 'web page' }, noWay],
  ['a failing gateway', { versionFile: 'failing' }, noWay],
  ['a failing configuration', { configuration: 'failing' }, noWay],
])('%s leads somewhere, and links wait only for a start that failed', async (_, switches, route) => {
  service().switches = switches;
  const { status } = await launch(introduction);
  expect(opened()).toBe(route);
  expect(status, 'else the shopper is offered to try again').toBe(route !== undefined);
  expect(Boolean(await LocalStorage.get(Keys.GLOBAL_CONFIG_ERROR))).toBe(route === noWay);
});

test('without a connection the start waits, also while the store does not know it yet', async () => {
  vi.spyOn(Connectivity, 'fetch').mockResolvedValue({ isConnected: false, type: 'none' });
  const boot = vi.spyOn(BootUpSystemService, 'boot');
  expect(await launch(introduction)).toEqual({ status: false, message: NO_INTERNET_ERROR_MESSAGE });
  expect(boot).not.toHaveBeenCalled();
});

test('after a failure the next try starts the app', async () => {
  service().switches = { versionFile: 'failing' };
  await launch(introduction);
  service().switches = {};
  expect((await launch(introduction)).status).toBe(true);
  expect(opened()).toBe(app);
  expect(await LocalStorage.get(Keys.GLOBAL_CONFIG_ERROR)).toBeNull();
});

describe('back in the foreground', () => {
  const showing = (name: string) =>
    vi.spyOn(NavigationService, 'navigation', 'get').mockReturnValue({
      getRootState: () => ({ index: 0, routes: [{ name }] }),
    } as never);

  test.each([
    ['a shop that has closed is left', app, 'maintenance', 'appMaintenance'],
    ['one that opens again is started anew', 'appMaintenance', 'normal', 'splash'],
    ['an open one stays as it is', app, 'normal', undefined],
    ['and so does one that cannot be asked about', app, 'failing', undefined],
    ['a start under way decides by itself', 'splash', 'maintenance', undefined],
  ])('%s', async (_, shown, state, expected) => {
    showing(shown);
    service().switches = { versionFile: state };
    await BootUpSystemService.checkStatus();
    expect(opened()).toBe(expected);
  });

  test('two quick returns start a shop that is open again once', async () => {
    showing('appMaintenance');
    service().switches = { versionFile: 'normal' };
    const open = vi.mocked(NavigationService.navigationToScreen).mockImplementation(showing);
    await Promise.all([BootUpSystemService.checkStatus(), BootUpSystemService.checkStatus()]);
    expect(open).toHaveBeenCalledOnce();
  });
});
