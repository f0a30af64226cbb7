import { afterEach, expect, test } from 'vitest';
import { DeveloperConfig, type EnvironmentPresets } from './DeveloperConfig';
import { toChosenHost } from './developerEnvironment';

afterEach(() => {
  DeveloperConfig.devEnvPresets = {};
});

test.each<[presets: EnvironmentPresets, from: string, to: string]>([
  [{ envPreset: 'debug' }, 'uat1', 'uat5'],
  [{ envPreset: 'debug' }, 'www', 'uat5'],
  [{}, 'www', 'uat5'],
  [{ envPreset: 'debug', baseUrl: 'prod' }, 'uat1', 'www'],
  [{ envPreset: 'debug', baseUrl: 'blc' }, 'uat12', 'blc'],
  [{ envPreset: 'debug' }, 'shop', 'shop'],
  [{ envPreset: 'release', baseUrl: 'uat3' }, 'www', 'uat3'],
  [{ envPreset: 'release', baseUrl: 'uat3' }, 'uat1', 'uat1'],
  [{ envPreset: 'release' }, 'www', 'www'],
])('with %j the host %s becomes %s', (presets, from, to) => {
  DeveloperConfig.devEnvPresets = presets;
  expect(toChosenHost(`https://${from}.shop.example/api`)).toBe(`https://${to}.shop.example/api`);
});
