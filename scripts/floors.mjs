// Checks file names, and that every file imports only from its own floor or below. The two tables define the floors.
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

const IMPORTS =
  /^(?:import|export)\s+(?!type\b)(?:[^;'"]*?\sfrom\s+)?['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]\s*\)/gm;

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
const files = readdirSync(source, { recursive: true }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\./.test(file) && roomOf(file) !== 'testing',
);

const homeless = readdirSync(join(source, 'features'))
  .filter((name) => !FEATURES.includes(name))
  .map((name) => `features/${name} has no floor yet: give it one in scripts/floors.mjs`);

const climbing = files.flatMap((file) =>
  [...readFileSync(join(source, file), 'utf8').matchAll(IMPORTS)].flatMap(([, whole, lazy]) => {
    const target = targetOf(file, whole ?? lazy);
    const why = target && complaint(file, target);
    return why ? [`src/${file} imports ${target}\n  ${why}`] : [];
  }),
);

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

const complaints = [...homeless, ...climbing, ...lone, ...alike];
if (complaints.length > 0) console.error(complaints.join('\n'));
process.exitCode = complaints.length > 0 ? 1 : 0;
