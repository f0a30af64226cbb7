import { mkdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages } from './setup.mjs';
import { project, seconds, tool } from './tools.mjs';

export const ROOTS = ['hybris', 'broadleaf'];
export const PLATFORMS = ['android', 'ios'];

async function bundle(root, platform) {
  const since = Date.now();
  const folder = `build/native/${root}/${platform}`;
  rmSync(join(project, folder), { recursive: true, force: true });
  mkdirSync(join(project, folder), { recursive: true });
  const result = await tool(
    'react-native/cli.js',
    [
      'bundle',
      ...['--platform', platform, '--dev', 'false', '--minify', 'true'],
      // Each worker needs seconds to begin.
      ...['--max-workers', '2'],
      ...['--entry-file', 'src/app/entry.ts', '--config', 'metro.config.cjs'],
      // The scripts look for their pictures beside themselves.
      ...['--bundle-output', `${folder}/index.bundle`, '--assets-dest', folder],
    ],
    { show: false, env: { APP_ROOT: root } },
  );
  if (result.code !== 0) throw new Error(`The ${platform} bundle of ${root} failed:\n${result.output}`);
  const size = (statSync(join(project, folder, 'index.bundle')).size / 1024 / 1024).toFixed(1);
  console.log(`${root} ${platform}: ${size} MB in ${seconds(since)}`);
}

/** The Android and iOS bundles of both roots. The second root finds most files ready in the cache. */
export async function bundleAll(roots = ROOTS, platforms = PLATFORMS) {
  await Promise.all(
    platforms.map(async (platform) => {
      for (const root of roots) await bundle(root, platform);
    }),
  );
}

if (process.argv[1] === new URL(import.meta.url).pathname) {
  await installPackages();
  await bundleAll();
}
