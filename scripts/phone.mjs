import { bundleAll, folderOf, PLATFORMS, ROOTS } from './bundle.mjs';
import { installPackages } from './setup.mjs';
import { checkArguments, isUpToDate, run, seconds } from './tools.mjs';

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

const isCurrent = (root, platform) =>
  isUpToDate(`${folderOf(root, platform)}.js`, 'src', 'package-lock.json', 'metro.config.cjs');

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
