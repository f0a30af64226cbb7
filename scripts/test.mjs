import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, provideBrowser } from './setup.mjs';
import { project, run, seconds, tool } from './tools.mjs';

const started = Date.now();
const reports = join(project, 'build/reports');
let passed = 0;
let failed = 0;

function count(name, ok, since, output = '') {
  if (ok) passed += 1;
  else failed += 1;
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds(since)})`);
  if (!ok && output) console.log(output);
}

/** One check that either holds or fails, with what it printed when it fails. */
async function check(name, work) {
  const since = Date.now();
  try {
    const { code = 0, output } = (await work()) ?? {};
    count(name, code === 0, since, output);
  } catch (error) {
    count(name, false, since, error.message);
  }
}

const quiet = { show: false };

/** A run of many tests that writes a report: each of them counts. */
async function tests(name, report, start, read) {
  const since = Date.now();
  console.log(`Running ${name} …`);
  const { code } = await start();
  try {
    const [good, bad] = read(JSON.parse(readFileSync(join(reports, report), 'utf8')));
    passed += good;
    failed += bad;
    console.log(`${name}: ${good} passed, ${bad} failed (${seconds(since)})`);
    if (code !== 0 && bad === 0) failed += 1;
  } catch {
    count(name, false, since, 'no report was written');
  }
}

await installPackages();
const chromium = await provideBrowser();
mkdirSync(reports, { recursive: true });

const { buildWeb } = await import('./build.mjs');
const { bundleAll, PLATFORMS, ROOTS } = await import('./bundle.mjs');
const { tryOut } = await import('./phone.mjs');

await Promise.all([
  check('lint', () => tool('@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '.'], quiet)),
  check('floors', () => run(process.execPath, ['scripts/floors.mjs'], quiet)),
  check('types of the Hybris root, the browser and the sandbox', () =>
    tool('typescript/bin/tsc', ['-p', 'tsconfig.json'], quiet),
  ),
  check('types of the Broadleaf root and the phone', () =>
    tool('typescript/bin/tsc', ['-p', 'tsconfig.broadleaf.json'], quiet),
  ),
]);

await tests(
  'unit tests',
  'unit.json',
  () =>
    tool('vitest/vitest.mjs', [
      'run',
      '--reporter=dot',
      '--reporter=json',
      '--outputFile.json=build/reports/unit.json',
    ]),
  ({ numPassedTests, numFailedTests, numFailedTestSuites }) => [
    numPassedTests,
    numFailedTests || numFailedTestSuites,
  ],
);

await check('web builds', buildWeb);
await check('native bundles', () => bundleAll());
await Promise.all(
  ROOTS.flatMap((root) =>
    PLATFORMS.map((platform) =>
      check(`shopping with the ${root} bundle on ${platform}`, () => tryOut(root, platform, quiet)),
    ),
  ),
);

await tests(
  'journeys',
  'journeys.json',
  () =>
    tool('@playwright/test/cli.js', ['test', '-c', 'e2e/playwright.config.ts'], {
      env: { CHROMIUM: chromium, E2E_REPORT: join(reports, 'journeys.json') },
    }),
  ({ stats }) => [stats.expected + stats.flaky, stats.unexpected],
);

console.log(`Everything took ${seconds(started)}`);
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed === 0 && passed > 0 ? 0 : 1);
