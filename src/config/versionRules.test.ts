/*
 * Tests the two decisions taken from a version file: how the app starts, and where its remote
 * configuration is loaded from. Both are pure functions of the file and the installed app, so each
 * is checked by a table of cases without any set-up.
 */
import { expect, test } from 'vitest';
import { AppLaunchOptions } from './AppLaunchOptions';
import { type AddressChoice, configurationAddress, launchOptionFor, type VersionFile } from './versionRules';

const app = { os: 'android', appVersion: '4.9.2' } as const;

// Rows with two reasons fix their order: maintenance comes before a forced update, and that before
// a disabled concept. Versions are compared by their numbers: 4.9.2 is older than 4.10.0, although
// it would sort after it as text. An equal version needs no update.
test.each<[file: VersionFile | undefined, option: keyof typeof AppLaunchOptions]>([
  [undefined, 'Unknown'],
  [{}, 'Onboard'],
  [{ isMaintenance: { android: true }, supportedVersion: { android: { minimum: '9.0.0' } } }, 'Maintenance'],
  // A switch must be true, not a text, and belong to this phone's system.
  [{ isMaintenance: { android: 'true' as unknown as boolean, ios: true } }, 'Onboard'],
  [{ isMaintenance: true as unknown as object }, 'Onboard'],
  [
    { supportedVersion: { android: { minimum: '4.10.0' } }, isConceptDisabled: { android: true } },
    'ForceUpdate',
  ],
  [{ supportedVersion: { android: { minimum: '4.10.0', force: ['4.9.2'] } } }, 'Onboard'],
  [{ supportedVersion: { android: { minimum: '4.9.2' } } }, 'Onboard'],
  [{ supportedVersion: { android: { minimum: '' }, ios: { minimum: '9.0.0' } } }, 'Onboard'],
  [{ isConceptDisabled: { android: true } }, 'Decommission'],
  // Mistakes in the file
  [{ supportedVersion: { android: { minimum: '99.0.0', force: null as never } } }, 'ForceUpdate'],
  [{ supportedVersion: { android: { minimum: 4 as never } } }, 'Onboard'],
])('with the version file %j the app starts as %s', (file, option) => {
  expect(launchOptionFor(file, app)).toBe(AppLaunchOptions[option]);
});

/**
 * The empty address for 4.9.3 counts as none, just like the absent entry for 4.9.4, so both go on
 * to the defaults.
 */
const addresses: VersionFile = {
  configVersion: { android: { '4.9.2': 'h-own' } },
  configVersionBl: { android: { '4.9.2': 'b-own', '4.9.3': '' } },
  prodDefaultConfigPrimary: 'primary',
  prodDefaultConfig: 'prod',
  uatDefaultConfig: 'uat',
  prodDefaultConfigBl: 'b-prod',
  uatDefaultConfigBl: 'b-uat',
};

// An entry for the exact version wins over the defaults. That is why the row for "primary" uses
// version 5.0.0: with 4.9.2, "b-own" would be taken first. A UAT build without a UAT address gets
// the production one.
test.each<[address: string, choice: Partial<AddressChoice>, file?: VersionFile]>([
  ['b-own', {}],
  ['b-prod', { appVersion: '4.9.3' }],
  ['b-uat', { appVersion: '4.9.4', isUat: true }],
  ['b-prod', { isUat: true }, { prodDefaultConfigBl: 'b-prod' }],
  ['primary', { concept: 'voltari', appVersion: '5.0.0', isUat: true }],
  ['uat', { concept: 'voltari', isUat: true }, { uatDefaultConfig: 'uat', prodDefaultConfig: 'prod' }],
  ['h-own', { isHybris: true }],
  ['prod', { isHybris: true, os: 'ios' }],
  ['', {}, {}],
])('the configuration is loaded from "%s" for %j', (address, choice, file = addresses) => {
  const usual = { ...app, concept: 'zento', isHybris: false, isUat: false };
  expect(configurationAddress(file, { ...usual, ...choice })).toBe(address);
});
