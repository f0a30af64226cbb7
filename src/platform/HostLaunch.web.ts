/** Work that the host app does while the scripts are loading. */
export const HostLaunch = {
  /** Removes the logo that the page shows behind the app. */
  hideImage: (): void => void document.documentElement.style.removeProperty('--sign'),
  /** Milliseconds that loading and starting the scripts took. */
  measureStartup: async (): Promise<number> => Math.round(performance.now()),
};
