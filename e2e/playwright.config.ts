import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { browserArgs, withPictures } from './browserArgs';

const port = Number(process.env.E2E_PORT ?? 8191);

const LONGEST = 'troubles.spec.ts';
/** Journeys that need pictures. */
const PICTURES = /(content|day|launch|look|productPage)\.spec\.ts$/;

const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';

export default defineConfig({
  testDir: '.',
  outputDir: '../build/journeys',
  fullyParallel: true,
  // "100%" would also count processors that this command may not use.
  workers: availableParallelism(),
  // The longest journeys come first, so that no processor is idle at the end. Each project has its own workers,
  // which take long to start: hence few for the short ones.
  projects: [
    { name: 'troubles', testMatch: LONGEST, workers: 3 },
    {
      name: 'pictures',
      testMatch: PICTURES,
      workers: 3,
      use: { launchOptions: { executablePath, args: withPictures } },
    },
    { name: 'journeys', testIgnore: [LONGEST, PICTURES] },
  ],
  timeout: 60_000,
  // A busy machine needs it, and passing tests don't wait.
  expect: { timeout: 15_000 },
  reporter: process.env.E2E_REPORT ? [['line'], ['json', { outputFile: process.env.E2E_REPORT }]] : 'line',
  use: {
    // An IP address, because some machines need seconds to resolve "localhost".
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    reuseContext: true,
    // Without animations, a closing screen can't be pressed by mistake.
    contextOptions: { reducedMotion: 'reduce' },
    // Notifications are allowed, which keeps the app from asking for them.
    permissions: ['notifications'],
    screenshot: 'only-on-failure',
    launchOptions: { executablePath, args: browserArgs },
  },
  webServer: {
    command: 'node scripts/preview.mjs',
    cwd: '..',
    env: {
      E2E_PORT: String(port),
      PICTURE_SCALE: '0.25',
      // Calls that the app can do without, but most journeys lead through.
      SIDE_CALLS: 'departments,experiments,map',
    },
    wait: { stdout: /ready/ },
  },
});
