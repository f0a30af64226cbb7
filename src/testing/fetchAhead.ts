import { readFileSync } from 'node:fs';

/**
 * Fetches a test's modules ahead. Vitest asks its main thread for each of them only when the one before has run: a
 * thousand waits for a screen. Here all imports of a module are requested together with it, and the next test files of
 * a thread use the same answers again. Vitest has no setting for that: this stands between its thread and the main one.
 */

type Fetched = { code: string } | { cached: true; tmp: string } | { externalize: string };
type Fetch = (url: string, importer: string | undefined, ...rest: unknown[]) => Promise<Fetched>;

interface Worker {
  rpc: { fetch: Fetch };
  config: { name: string; watch: boolean };
}

const worker = (globalThis as unknown as { __vitest_worker__: Worker }).__vitest_worker__;
const { rpc, config } = worker;

/** Modules by project and address. The thread's own `process` is all that outlives a test file. */
const thread = process as unknown as { fetched?: Map<string, Promise<Fetched>>; isAhead?: boolean };
thread.fetched ??= new Map();
const { fetched } = thread;

const IMPORTED = /__vite_ssr_import__\("(\/[^"]+)"/g;

const fetchOnce: Fetch = (url, importer, ...rest) => {
  // Only a whole address means the same to every importer.
  if (url[0] !== '/') return rpc.fetch(url, importer, ...rest);
  const key = `${config.name} ${url}`;
  const known = fetched.get(key);
  if (known) return known;
  const answer = rpc.fetch(url, importer, ...rest).then((found) => {
    const module = 'tmp' in found ? withCode(found) : found;
    for (const [, next] of 'code' in module ? module.code.matchAll(IMPORTED) : []) {
      thread.isAhead = true;
      fetchOnce(next, url, ...rest);
    }
    return module;
  });
  fetched.set(key, answer);
  answer.catch(() => fetched.delete(key));
  return answer;
};

function withCode({ cached: _, tmp, ...module }: { cached: true; tmp: string }): Fetched {
  return { ...module, code: readFileSync(tmp, 'utf8') };
}

// While watching, modules change.
if (!config.watch) {
  worker.rpc = new Proxy(rpc, {
    get: (target, name) => (name === 'fetch' ? fetchOnce : Reflect.get(target, name)),
  });
}

/** Fails when a new version of Vitest no longer fetches in this way. By then modules have been imported. */
export function checkFetchAhead(): void {
  if (config.watch || thread.isAhead) return;
  throw new Error(
    'Vitest fetches modules in another way than src/testing/fetchAhead.ts expects. Adapt that file, or remove it ' +
      'with its import: tests then pass as before, but take longer.',
  );
}
