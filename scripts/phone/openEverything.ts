import { setTimeout as pause } from 'node:timers/promises';
import type { Phone } from './startPhone';

type Module = Record<string, unknown> | undefined;

interface Navigation {
  isRootRoute(name: string): boolean;
  navigationToScreen(name: string, parameters: object): void;
}

/** React Native carries modules for hosts of other kinds. Nothing here uses them. */
const isForOtherHosts = (problem: unknown): boolean =>
  /getEnforcing|unexpected null|NativeEventEmitter/.test(String(problem));

/** Loads every module of the bundle and opens every route, also those to which no way leads yet. */
export async function openEverything({ app, source, problems, newFaults }: Phone): Promise<void> {
  const load = app.scope.__r as (id: number) => Module;
  const ids = [...source.matchAll(/\},(\d+),\[[\d,]*\]\);/g)].map(([, id]) => Number(id));
  const modules = ids.map(load);
  const broken = problems.splice(0).filter((problem) => !isForOtherHosts(problem));

  const find = <Kind>(name: string): Kind => modules.find((module) => module?.[name])![name] as Kind;
  const screens = find<Record<string, () => Promise<Module>>>('screens');
  for (const [name, open] of Object.entries(screens)) {
    if (!(await open())?.[name]) broken.push(`The screen ${name} has no component`);
  }

  const navigation = find<Navigation>('NavigationService');
  for (const name of new Set(Object.values(find<Record<string, string>>('RouteNames')))) {
    if (navigation.isRootRoute(name)) continue;
    navigation.navigationToScreen(name, {});
    await pause(20);
    broken.push(...newFaults().map((fault) => `${name}: ${fault}`));
  }
  if (broken.length > 0) throw new Error(broken.join('\n'));
}
