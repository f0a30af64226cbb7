/** What the host app does while the scripts are still being loaded. */
export const HostLaunch = {
  /** Takes the picture away that stands before the first screen. The page does so itself, once there is something to see. */
  hideImage: (_duration = 0): void => {},
  /** Milliseconds that loading and starting the scripts took. */
  stopTimer: async (): Promise<number> => Math.round(performance.now()),
};
