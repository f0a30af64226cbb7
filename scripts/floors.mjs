// Checks file names and imports. The first two tables define the floors: a file imports only from its own or below.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { project } from './tools.mjs';

/** The folders of src/ from top to bottom. Each imports from its own line or below. Type imports are free. */
const ROOMS = [
  ['app'],
  ['features'],
  ['navigation'],
  ['store'],
  ['components', 'models', 'theme', 'assets'],
  ['api'],
  ['config', 'storage', 'i18n', 'utils'],
  ['platform'],
  ['root'],
];

/** The features from top to bottom: each imports only from those after it. Pages come first, then their data. */
const FEATURES = `
  basket payment searchPage notifications myAccount purchases myLists giftCards coBrandCard crestle
  findInStore scanner
  confirmation
  signIn
  productDetails shipping
  listing orders
  content
  cart
  product
  recommendations favourites partnerOffers ovantiPay loyalty storeLocator
  inbox address
  session account
  search
  experiments analytics concept
`
  .trim()
  .split(/\s+/);

/** Imports that only some files may have, also for types and in tests. */
const RESERVED = [
  {
    name: /^react-native-(?!(?:safe-area-context|svg)$)|^@react-native-(?:async-storage|community|vector-icons)\//,
    importers: /^platform\//,
    why: 'native libraries are used by src/platform/ only',
  },
  {
    name: /^react-i18next$/,
    importers: /^i18n\//,
    why: 'useTranslation of @/i18n/useTranslation knows the keys',
  },
  {
    name: /^(?:\.\.\/){3}/,
    why: 'other folders are imported through @/, and what tests need of the sandbox through @/testing/',
  },
  {
    name: /\/hybris\/|\.hybris$/,
    importers: /\/hybris\/|\.hybris\./,
    why: 'this code also runs in the Broadleaf root',
  },
  {
    name: /\/broadleaf\/|\.broadleaf$/,
    importers: /\/broadleaf\/|\.broadleaf\./,
    why: 'this code also runs in the Hybris root',
  },
];

const IMPORTS =
  /^(?:import|export)\s+(type\b)?(?:[^;'"]*?\sfrom\s+)?['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]\s*\)/gm;

const roomOf = (path) => path.split('/')[0].replace(/\..*/, '');
const featureOf = (path) => (roomOf(path) === 'features' ? path.split('/')[1] : undefined);
const floorOf = (path) => ROOMS.findIndex((rooms) => rooms.includes(roomOf(path)));

const below = (lower, upper) =>
  `${lower} is below ${upper}: code that both need belongs in ${lower} or below it`;

/** The reason why a file may not import another one, if any. */
function complaint(from, to) {
  const [importer, imported] = [featureOf(from), featureOf(to)];
  if (importer && imported) {
    return importer === imported || FEATURES.indexOf(importer) < FEATURES.indexOf(imported)
      ? undefined
      : below(importer, imported);
  }
  return floorOf(from) <= floorOf(to) ? undefined : below(`${roomOf(from)}/`, `${roomOf(to)}/`);
}

/** The path in src/ that an import names, without its ending. */
function targetOf(file, name) {
  if (name.startsWith('@/')) return name.slice(2);
  return name.startsWith('.') ? join(dirname(file), name) : undefined;
}

const source = join(project, 'src');
const allFiles = readdirSync(source, { recursive: true }).filter((file) => /\.tsx?$/.test(file));
const isShipped = (file) => !/\.test\./.test(file) && roomOf(file) !== 'testing';
const files = allFiles.filter(isShipped);

const imports = allFiles.flatMap((file) =>
  [...readFileSync(join(source, file), 'utf8').matchAll(IMPORTS)].map(([, isType, whole, lazy]) => ({
    file,
    isType,
    name: whole ?? lazy,
  })),
);

const reserved = imports.flatMap(({ file, name }) =>
  RESERVED.filter((rule) => rule.name.test(name) && !rule.importers?.test(file)).map(
    ({ why }) => `src/${file} imports ${name}\n  ${why}`,
  ),
);

const homeless = readdirSync(join(source, 'features'))
  .filter((name) => !FEATURES.includes(name))
  .map((name) => `features/${name} has no floor yet: give it one in scripts/floors.mjs`);

const climbing = imports.flatMap(({ file, isType, name }) => {
  const target = !isType && isShipped(file) && targetOf(file, name);
  const why = target && complaint(file, target);
  return why ? [`src/${file} imports ${target}\n  ${why}`] : [];
});

/** Files with a root's suffix but no twin for the other root: these belong in the root's folder. */
const lone = files.flatMap((file) => {
  const [, start, root] = file.match(/(.*)\.(hybris|broadleaf)\.tsx?$/) ?? [];
  const other = `${start}.${root === 'hybris' ? 'broadleaf' : 'hybris'}.ts`;
  return !root || files.includes(other) || files.includes(`${other}x`)
    ? []
    : [`src/${file} has no twin for the other root: move it to a folder ${root}/, without the suffix`];
});

/** Modules that differ only in capitals: on some disks, an import finds the wrong one. */
const modules = new Set(
  ['src', 'sandbox', 'e2e', 'scripts', 'web'].flatMap((folder) =>
    readdirSync(join(project, folder), { recursive: true })
      .filter((file) => /\.(tsx?|mjs)$/.test(file) && !/\.test\.|node_modules/.test(file))
      .map((file) => `${folder}/${file.replace(/\..*/, '')}`),
  ),
);
const spelt = new Map([...modules].map((module) => [module.toLowerCase(), module]));
const alike = [...modules]
  .filter((module) => spelt.get(module.toLowerCase()) !== module)
  .map((module) => `${module} and ${spelt.get(module.toLowerCase())} differ only in capitals`);

const complaints = [...homeless, ...reserved, ...climbing, ...lone, ...alike];
if (complaints.length > 0) console.error(complaints.join('\n'));
process.exitCode = complaints.length > 0 ? 1 : 0;
