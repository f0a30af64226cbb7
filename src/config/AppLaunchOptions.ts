/** Possible results of the app's start. */
export const AppLaunchOptions = {
  Maintenance: 'maintenance',
  ForceUpdate: 'forceUpdate',
  Decommission: 'Decommission',
  Onboard: 'allowed',
  Unknown: 'unknownNetworkError',
  BadUrl: 'badUrl',
  BadObj: 'badObject',
} as const;

/**
 * The union of the values, not of the keys: 'allowed' belongs to it, 'Onboard' doesn't.
 */
export type AppLaunchOption = (typeof AppLaunchOptions)[keyof typeof AppLaunchOptions];
