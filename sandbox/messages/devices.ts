import { type World, worldState } from '../world';

/** Phones that get an account's messages, by account. */
const devicesIn = worldState('notification devices', () => new Map<string, Set<string>>());

export function devicesOf(world: World, account: string): Set<string> {
  const all = devicesIn(world);
  const devices = all.get(account) ?? new Set();
  all.set(account, devices);
  return devices;
}
