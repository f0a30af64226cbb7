import { type World, worldState } from '../world';

const MOST = 20;

/** Viewed products by shopper, or by a guest's phone. */
const viewedIn = worldState('viewed products', () => new Map<string, string[]>());

/** Recently opened colours, the newest first. */
export const viewedBy = (world: World, viewer: string): string[] => viewedIn(world).get(viewer) ?? [];

export function noteViewed(world: World, viewer: string, colour: string): void {
  const others = viewedBy(world, viewer).filter((id) => id !== colour);
  viewedIn(world).set(viewer, [colour, ...others].slice(0, MOST));
}
