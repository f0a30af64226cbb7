import { type KitCall, kitCallsOf } from '../../sandbox/kits/kitCalls';
import { sandbox } from './sandbox';

/** What a kit of another company has been told, and what it would not take. */
export const toldTo = (kit: string): KitCall[] =>
  kitCallsOf(sandbox.shared).filter((call) => call.kit === kit);
export const refusedByKits = (): string[] =>
  kitCallsOf(sandbox.shared).flatMap(({ kit, refused }) => (refused ? [`${kit}: ${refused}`] : []));
