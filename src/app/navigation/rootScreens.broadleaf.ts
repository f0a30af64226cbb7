import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {};
