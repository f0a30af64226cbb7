import { beforeEach, expect, test } from 'vitest';
import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { DeveloperConfig, enableDeveloperOptions } from '@/config/DeveloperConfig';
import { versionFile } from '@/config/versionFile';
import { sandbox } from '@/testing/sandbox';
import { ConfigManager } from './ConfigManager';
import { loadConfiguration } from './loadConfiguration';

const gateway = () => sandbox.shared.settingsOf('commerce');

const publish = (settings: object) =>
  fetch('http://localhost/svc/commerce/config', { method: 'PATCH', body: JSON.stringify(settings) });

beforeEach(() => {
  configuration.use(undefined);
  versionFile.use(undefined);
});

const { Onboard, Maintenance, ForceUpdate, Decommission, Unknown, BadObj } = AppLaunchOptions;

test.each<[file: string, option: AppLaunchOption]>([
  ['normal', Onboard],
  ['maintenance', Maintenance],
  ['force update', ForceUpdate],
  ['switched off', Decommission],
  ['empty', Unknown],
  ['web page', Unknown],
])('with the version file "%s" the app starts as %s', async (file, option) => {
  gateway().switches.versionFile = file;
  expect(await loadConfiguration()).toBe(option);
});

test('the remote configuration can replace single texts of the built-in one', async () => {
  const builtIn = ConfigHelper.getApiErrorMessages()['voucher.not.found'];
  await loadConfiguration();
  expect(ConfigHelper.getGlobalMessage('basket_usp')).toMatch(/^Pay by card/);
  expect(ConfigHelper.getGlobalMessage('ovanticreatelink')).toBe('Join Ovanti for free');
  expect(ConfigHelper.getApiErrorMessages()['voucher.not.found']).toEqual({
    en: "We don't know this code. Please check it and try again.",
    ar: builtIn?.ar,
  });
});

test('published settings apply from the next start', async () => {
  await publish({ isVisualNavigationEnabled: false, shippingNewUiEnabled: false });
  expect(ConfigHelper.isVisualNavigationEnabled()).toBe(true);
  await loadConfiguration();
  expect(ConfigHelper.isVisualNavigationEnabled()).toBe(false);
});

test.each(['web page', 'empty'])(
  'when the remote configuration is "%s", the app uses the built-in one',
  async (state) => {
    const builtIn = configuration.current();
    gateway().switches.configuration = state;
    expect(await loadConfiguration()).toBe(BadObj);
    expect(configuration.current()).toEqual(builtIn);
  },
);

test('during maintenance the app shows the configured text, and stays closed if that cannot be loaded', async () => {
  gateway().switches.versionFile = 'maintenance';
  await publish({ maintenanceMessage: 'Back at noon' });
  expect(await loadConfiguration()).toBe(Maintenance);
  expect(ConfigHelper.getMaintenanceMessage).toBe('Back at noon');
  gateway().switches.configuration = 'failing';
  expect(await loadConfiguration()).toBe(Maintenance);
});

test('the configuration is loaded again after a failure', async () => {
  gateway().switches.versionFile = 'failing';
  await expect(ConfigManager.load()).rejects.toMatchObject({ details: { statusCode: 503 } });
  gateway().switches.versionFile = 'maintenance';
  expect(await ConfigManager.load()).toBe(Maintenance);
});

test('testers can take one section of the configuration from another environment', async () => {
  enableDeveloperOptions(true);
  DeveloperConfig.devEnvPresets = { envPreset: 'release', algoliaEnv: 'uat', monetateEnv: 'prod' };
  await publish({ monetate: { channelId: 'published' } });
  expect(await loadConfiguration()).toBe(Onboard);
  expect(ConfigHelper.getAlgoliaConfig().productIndex).toBe('uat_uae_zento_Product');
  expect(ConfigHelper.getXEnv()).toBe('prod');
  enableDeveloperOptions(false);
  DeveloperConfig.devEnvPresets = {};
});
