export type SwitchStackTo = (stack: string, initialRouteName?: string) => void;

/** The running root's switch, for code that is no screen. */
export const rootSwitch: { current?: SwitchStackTo } = {};
