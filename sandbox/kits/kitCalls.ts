import type { List } from '../panel/List';
import { keep, type World, worldState } from '../world';
import { complaintOf } from './formats';

/** A call of the app to another company's kit. */
export interface KitCall {
  at: number;
  kit: string;
  operation: string;
  facts: unknown[];
  /** The reason why the kit would refuse it. */
  refused?: string;
}

export const kitCallsOf = worldState('kit calls', (): KitCall[] => []);

export function takeKitCall(world: World, call: KitCall): void {
  const refused = complaintOf(call);
  keep(kitCallsOf(world), refused ? { ...call, refused } : call);
}

export const kitList: List = {
  key: 'kits',
  title: 'What trackers are told',
  rows: (world) =>
    kitCallsOf(world)
      .map(({ at, kit, operation, facts, refused = '' }, place) => ({
        id: String(place + 1),
        at,
        kit,
        operation,
        facts,
        refused,
      }))
      .reverse(),
};
