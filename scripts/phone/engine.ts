import { performance } from 'node:perf_hooks';
import vm from 'node:vm';
import { dropNewMethods } from './dropNewMethods';

/** Removes globals of Node that the phones' engine lacks. */
const WITHOUT_EXTRAS = `
  (${dropNewMethods})();
  for (const name of ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']) {
    delete globalThis[name];
  }
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name];
`;

export interface Outside {
  /** Unhandled errors of the scripts. */
  problems: unknown[];
  log(text: string, level: number): void;
}

/** An empty script engine with timers, a log and the language's built-in functions. */
export function startEngine({ problems, log }: Outside) {
  const timers = new Map<number, NodeJS.Timeout>();
  let lastTimer = 0;
  let hasEnded = false;

  const start = (run: () => void, wait: number, isRepeated = false): number => {
    const guarded = () => {
      try {
        run();
      } catch (error) {
        problems.push(error);
      }
    };
    lastTimer += 1;
    if (!hasEnded) timers.set(lastTimer, (isRepeated ? setInterval : setTimeout)(guarded, wait));
    return lastTimer;
  };
  const cancel = (timer: number): void => clearTimeout(timers.get(timer));
  const now = (): number => performance.now();

  const context = vm.createContext({ atob, btoa, TextEncoder });
  vm.runInContext(WITHOUT_EXTRAS, context);
  const scope: Record<string, unknown> = vm.runInContext('globalThis', context);
  Object.assign(scope, {
    global: scope,
    setTimeout: (run: (...facts: unknown[]) => void, wait = 0, ...facts: unknown[]) =>
      start(() => run(...facts), wait),
    setInterval: (run: (...facts: unknown[]) => void, wait = 0, ...facts: unknown[]) =>
      start(() => run(...facts), wait, true),
    requestAnimationFrame: (run: (time: number) => void) => start(() => run(now()), 16),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
    nativePerformanceNow: now,
    nativeLoggingHook: log,
    // Without this, React Native installs its own Promise.
    HermesInternal: { hasPromise: () => true },
  });

  return {
    scope,
    now,
    after: start,
    cancel,
    run: (script: vm.Script): unknown => script.runInContext(context),
    /** Stops everything that runs. */
    end: (): void => {
      hasEnded = true;
      for (const timer of timers.values()) clearTimeout(timer);
    },
  };
}
