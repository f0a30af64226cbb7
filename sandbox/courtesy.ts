import { off } from './service';
import type { World } from './world';

/**
 * Real back ends may do more than was agreed with them, and the app must not count on it. Stands with the commerce
 * gateway, and holds for every service.
 */
export const courtesySwitch = off('courtesy', 'Back ends do more than was agreed');

export const isCourteous = (world: World): boolean => world.settingsOf('commerce').switches.courtesy === 'on';
