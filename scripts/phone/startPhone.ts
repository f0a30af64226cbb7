import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
import type { Sandbox } from '../../sandbox/program';
import type { BuildValues } from '../../src/platform/BuildValues';
import { sandboxBuild } from '../../src/platform/browser/sandboxBuild';
import { faultsOf, isFault } from './faults';
import type { Opening } from './Handset';
import { chooseBundle, type Root } from './hostBundles';
import { connectTo, SANDBOX } from './network';
import type { Target } from './screen';
import { startApp } from './startApp';

export interface Bundle {
  root: Root;
  os: 'android' | 'ios';
}

const TIMEOUT_MS = 15_000;

/** The message and the first lines of the stack trace, since bundled code makes the rest useless. */
const textOf = (problem: unknown): string =>
  String((problem as Error | undefined)?.stack ?? problem)
    .split('\n')
    .slice(0, 5)
    .join('\n');

function readBundle({ root, os }: Bundle) {
  const folder = fileURLToPath(new URL(`../../build/native/${root}/${os}`, import.meta.url));
  const source = readFileSync(`${folder}.js`, 'utf8');
  return { root, folder, source, script: new vm.Script(source, { filename: `${root}/${os}.js` }) };
}

/** Simulates a new phone. `root` is the bundle that runs until the shopper has chosen a country. */
export function startPhone({ root, os }: Bundle, sandbox: Sandbox) {
  const network = connectTo(sandbox);
  const stores = new Map<string, Map<string, unknown>>();
  const store = (name: string): Map<string, unknown> => {
    const entries = stores.get(name) ?? new Map();
    stores.set(name, entries);
    return entries;
  };
  const problems: unknown[] = [];
  const reports: [string, ...unknown[]][] = [];
  const knownFaults = new Set<string>();

  const build: BuildValues = { ...sandboxBuild(SANDBOX), CONCEPT: 'zento', SCHEME: 'release' };
  let bundle = readBundle({ root, os });
  let opening: Opening = {};
  function start() {
    const chosenRoot = chooseBundle({ os, store }, build.APP_GROUPS, root);
    if (chosenRoot !== bundle.root) bundle = readBundle({ root: chosenRoot, os });
    return startApp({
      ...{ os, bundle: bundle.script, network, store, problems, reports, opening, restart, build },
      log: (text) => {
        if (isFault(text)) problems.push(text);
        if (process.env.LOUD) console.log(text);
      },
    });
  }
  let app = start();
  function open(by: Opening = {}): void {
    opening = by;
    app.end();
    setImmediate(() => {
      app = start();
    });
  }

  /** On iOS the process continues, and keeps the link that started it unless the host restarts the scripts. */
  function restart(reason?: string | null): void {
    open({ reason, link: os === 'ios' && reason !== undefined ? opening.link : undefined });
  }

  /** Repeats a check until it succeeds or times out. */
  async function until(look: () => boolean, name: string): Promise<void> {
    for (const end = Date.now() + TIMEOUT_MS; Date.now() < end; await pause(20)) if (look()) return;
    const why = app.screen.why();
    throw new Error(why ? `${name} ${why}` : `There is no ${name}`);
  }

  /** Waits for the page to rise above the keyboard. What the keyboard still covers is reported after the step. */
  const makeRoom = () =>
    until(() => app.screen.behindKeyboard().length === 0, 'page above the keyboard').catch(() => {});

  return {
    ...{ os, sandbox, network, store, problems, reports, until, build },
    get bundle() {
      return bundle;
    },
    /** Ends the app and starts it again, by its icon, a link or a message. */
    open,
    get app() {
      return app;
    },
    see: async (target: Target) => {
      let looks = 0;
      await until(() => {
        if (app.screen.has(target)) return true;
        looks += 1;
        if (looks % 25 === 0) app.screen.scrollOn();
        return false;
      }, String(target));
    },
    press: async (target: Target) => {
      await until(() => {
        // The question about notifications may appear at any time.
        app.screen.press('btnDenyPush');
        return app.screen.press(target);
      }, String(target));
      await pause(40);
    },
    /** Types into a field. The keyboard is open from then on. */
    async fill(target: Target, text: string): Promise<void> {
      await until(() => app.screen.press(target), `field ${target}`);
      app.screen.fill(target, text);
      await makeRoom();
    },
    makeRoom,
    /** New unhandled errors and faults on the screen. Each is returned once. */
    newFaults(): string[] {
      const faults = [
        ...problems.splice(0).map(textOf),
        ...faultsOf(app.screen.visibleViews(), `${bundle.folder}/`, os, app.isRTL),
        ...app.screen.covered(),
        ...app.screen.behindKeyboard(),
        ...app.screen.cutOff(),
        ...app.screen.stuck(),
        ...(app.screen.isSwipedThrough() ? ['A swipe back closes more than this page'] : []),
      ];
      const added = new Set(faults.filter((fault) => !knownFaults.has(fault)));
      for (const fault of added) knownFaults.add(fault);
      return [...added];
    },
    end: () => app.end(),
  };
}

export type Phone = ReturnType<typeof startPhone>;
