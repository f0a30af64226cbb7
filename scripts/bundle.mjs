import { mkdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages } from './setup.mjs';
import { project, seconds, tool } from './tools.mjs';

async function bundle(root, platform) {
  const since = Date.now();
  const output = `build/native/${root}/${platform}/index.bundle`;
  mkdirSync(join(project, output, '..'), { recursive: true });
  const result = await tool(
    'react-native/cli.js',
    [
      'bundle',
      ...['--platform', platform, '--dev', 'false', '--minify', 'true'],
      ...['--entry-file', 'src/app/entry.ts', '--config', 'metro.config.cjs'],
      ...['--bundle-output', output, '--assets-dest', join(output, '..', 'assets')],
    ],
    { show: false, env: { APP_ROOT: root } },
  );
  if (result.code !== 0) throw new Error(`The ${platform} bundle of ${root} failed:\n${result.output}`);
  const size = (statSync(join(project, output)).size / 1024 / 1024).toFixed(1);
  console.log(`${root} ${platform}: ${size} MB in ${seconds(since)}`);
}

/** The Android and iOS bundles of both roots. The two platforms of one root share its cache. */
export async function bundleAll() {
  await Promise.all(
    ['hybris', 'broadleaf'].map(async (root) => {
      await bundle(root, 'android');
      await bundle(root, 'ios');
    }),
  );
}

if (process.argv[1] === new URL(import.meta.url).pathname) {
  await installPackages();
  await bundleAll();
}
