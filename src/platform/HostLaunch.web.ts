/** Work that the host app does while the scripts are loading. */
export const HostLaunch = {
  /** Removes the picture that covers the start. The page does so itself once there is content. */
  hideImage: (): void => {},
  /** Milliseconds that loading and starting the scripts took. */
  stopTimer: async (): Promise<number> => Math.round(performance.now()),
};
