import { setTimeout as pause } from 'node:timers/promises';
import { NOTICE } from './faults';
import type { Phone } from './startPhone';

type Module = Record<string, unknown> | undefined;

interface Navigation {
  isRootRoute(name: string): boolean;
  navigationToScreen(name: string, parameters: object): void;
}

interface Route {
  name: string;
  shows: string | { routes?: Route[]; tabs?: Route[] };
}

const LONGEST_NOTICE_SECONDS = 15;
/** Fields for cards show them in groups, those for new passwords say how weak they are. */
const DIGITS = '4111111111111111';

/** Names of all routes, including those of inner navigators. */
const namesIn = (routes: Route[] = []): string[] =>
  routes.flatMap(({ name, shows }) =>
    typeof shows === 'string' ? [name] : [name, ...namesIn(shows.routes), ...namesIn(shows.tabs)],
  );

/** React Native contains modules for other kinds of hosts, which fail to load here. */
const isForOtherHosts = (problem: unknown): boolean =>
  /getEnforcing|unexpected null|NativeEventEmitter/.test(String(problem));

const countOf = (listeners: Map<string, number>): number =>
  [...listeners.values()].reduce((sum, count) => sum + count, 0);

/** Loads every module of the bundle. Returns a function to read their exports. */
function loadAll({ app, bundle, problems }: Phone) {
  const load = app.scope.__r as (id: number) => Module;
  const ids = [...bundle.source.matchAll(/\},(\d+),\[[\d,]*\]\);/g)].map(([, id]) => Number(id));
  const modules = ids.map(load);
  return {
    broken: problems.splice(0).filter((problem) => !isForOtherHosts(problem)),
    find: <Kind>(name: string): Kind => modules.find((module) => module?.[name])![name] as Kind,
  };
}

/** Lets the app restart itself, as after a change of language. */
export async function restartFromApp(phone: Phone): Promise<void> {
  const before = phone.app;
  loadAll(phone).find<{ restart(): void }>('AppProcess').restart();
  await phone.until(() => phone.app !== before, 'new start');
}

/** Opens every route, also those that no screen links to yet, and the keyboard where there are fields. */
export async function openEverything(phone: Phone): Promise<void> {
  const { app, os, newFaults } = phone;
  const { broken, find } = loadAll(phone);
  const screens = find<Record<string, () => Promise<Module>>>('screens');
  for (const [name, open] of Object.entries(screens)) {
    if (!(await open())?.[name]) broken.push(`The screen ${name} has no component`);
  }

  const navigation = find<Navigation>('NavigationService');
  const names = new Set(namesIn(find<Route[]>('rootRoutes')));
  async function noteFaults(page: string): Promise<void> {
    await phone.makeRoom();
    // Without its data a page may well say that something has failed.
    const faults = newFaults().filter((fault) => !fault.startsWith(NOTICE));
    broken.push(...faults.map((fault) => `${page}: ${fault}`));
  }
  /** Opens and closes all pages. */
  async function visitAll(): Promise<void> {
    for (const name of names) {
      if (navigation.isRootRoute(name)) continue;
      navigation.navigationToScreen(name, {});
      await pause(20);
      await noteFaults(name);
      for (const { props } of app.screen.fields()) {
        const field = String(props.testID);
        if (!app.screen.press(field)) continue;
        if (props.keyboardType === 'number-pad' || props.secureTextEntry) app.screen.fill(field, DIGITS);
        await noteFaults(name);
      }
    }
    navigation.navigationToScreen('app', {});
    // Waits for the lists of the home page, which add listeners one after the other.
    for (let before = -1, now = 0; before !== now; now = countOf(app.listeners)) {
      before = now;
      await pause(1000);
    }
  }

  await visitAll();
  const firstVisit = new Map(app.listeners);
  const findAdded = () =>
    [...app.listeners]
      .filter(([event, count]) => count > (firstVisit.get(event) ?? 0))
      .map(([event]) => event);
  // Comparing two visits on iOS is enough, because Android has the same listeners.
  if (os === 'ios') await visitAll();
  // On a busy machine, a notice may still be shown.
  for (let seconds = 0; findAdded().length > 0 && seconds < LONGEST_NOTICE_SECONDS; seconds += 1)
    await pause(1000);
  broken.push(...findAdded().map((event) => `A listener for ${event} is never removed`));
  if (broken.length > 0) throw new Error(broken.join('\n'));
}
