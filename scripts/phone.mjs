import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { bundleAll, folderOf, PLATFORMS, ROOTS } from './bundle.mjs';
import { installPackages } from './setup.mjs';
import { checkArguments, project, run, seconds } from './tools.mjs';

const STEP = `
  const { runnerImport } = await import('vite');
  const { module } = await runnerImport('./scripts/phone/tryOut.ts');
  const [root, os, language] = process.argv.slice(1);
  await module.tryOut({ root, os, language }).catch(({ message }) => {
    console.error(message);
    process.exit(1);
  });
  process.exit();
`;

/** Shops with one production bundle on a simulated phone. The default language is Arabic on iOS, else English. */
export const tryOut = (root, platform, options, language = platform === 'ios' ? 'ar' : 'en') =>
  run(process.execPath, ['--input-type=module', '-e', STEP, root, platform, language], options);

const changedAt = (file) => statSync(join(project, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

function isCurrent(root, platform) {
  const sources = readdirSync(join(project, 'src'), { recursive: true }).map((name) => `src/${name}`);
  const newest = Math.max(...[...sources, 'package-lock.json', 'metro.config.cjs'].map(changedAt));
  return changedAt(`${folderOf(root, platform)}.js`) > newest;
}

if (process.argv[1] === new URL(import.meta.url).pathname) {
  const [root, platform, language] = checkArguments('npm run phone', ROOTS, PLATFORMS, ['en', 'ar']);
  await installPackages();
  let failed = 0;
  for (const one of root ? [root] : ROOTS) {
    for (const other of platform ? [platform] : PLATFORMS) {
      if (!isCurrent(one, other)) await bundleAll({ roots: [one], platforms: [other], isShipped: false });
      const since = Date.now();
      const { code } = await tryOut(one, other, {}, language);
      if (code === 0) console.log(`${one} ${other}: shopped in ${seconds(since)}`);
      else failed += 1;
    }
  }
  process.exit(failed);
}
