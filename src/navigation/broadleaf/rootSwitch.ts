import type { RouteKey } from '../RouteKey';

export type SwitchStackTo = (stack: RouteKey, initialRouteName?: RouteKey) => void;

/** The running root's switch, for code that is no screen. */
export const rootSwitch: { current?: SwitchStackTo } = {};
