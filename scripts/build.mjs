import { isUpToDate, run, seconds } from './tools.mjs';

const STEP = `
  const { build, runnerImport } = await import('vite');
  const { module } = await runnerImport('./scripts/vite/appConfig.ts');
  const name = process.argv[1];
  const config = name === 'host' ? module.hostConfig() : module.appConfig(name);
  await build({ ...config, logLevel: 'warn' });
`;

const SOURCES = ['src', 'web', 'scripts/vite', 'package-lock.json'];
const NAMES = ['host', 'hybris', 'broadleaf'];

export const isWebBuilt = () => NAMES.every((name) => isUpToDate(`build/web/${name}/index.html`, ...SOURCES));

/** Builds the browser host and both roots side by side. */
export async function buildWeb() {
  const since = Date.now();
  const results = await Promise.all(
    NAMES.map(async (name) => ({
      name,
      ...(await run(process.execPath, ['--input-type=module', '-e', STEP, name], {
        show: false,
        env: { NODE_ENV: 'production' },
      })),
    })),
  );
  for (const { name, code, output } of results) {
    if (code !== 0) throw new Error(`The web build of ${name} failed:\n${output}`);
    if (output.trim()) console.log(output.trim());
  }
  console.log(`Web builds done in ${seconds(since)}`);
}
