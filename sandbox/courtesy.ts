import { off } from './service';
import type { World } from './world';

/**
 * Real back ends may do more than agreed, but the app must not rely on it. One switch at the commerce gateway applies
 * to every service.
 */
export const courtesySwitch = off('courtesy', 'Back ends do more than was agreed');

export const isCourteous = (world: World): boolean => world.settingsOf('commerce').switches.courtesy === 'on';
