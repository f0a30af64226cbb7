import type { ComponentType } from 'react';
import { rootScreens } from './rootScreens';
import type { ScreenKey } from './ScreenKey';

/** A screen's code is loaded when it is first opened. The module exports the screen under its key. */
export type ScreenLoaders = { [Key in ScreenKey]?: () => Promise<Record<Key, ComponentType>> };

/** Screens of both roots. One that is missing here shows a placeholder. */
export const screens: ScreenLoaders = {
  ...rootScreens,
  LaunchScreen: () => import('../launch/LaunchScreen'),
};
