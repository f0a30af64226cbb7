import { type KitCall, kitCallsOf } from '../../sandbox/kits/kitCalls';
import { sandbox } from './sandbox';

/** Calls to another company's kit, with those that it refused. */
export const toldTo = (kit: string): KitCall[] =>
  kitCallsOf(sandbox.shared).filter((call) => call.kit === kit);
export const refusedByKits = (): string[] =>
  kitCallsOf(sandbox.shared).flatMap(({ kit, refused }) => (refused ? [`${kit}: ${refused}`] : []));
