/** Called once at each start. This root has nothing to do then. */
export const listenForBackExit = (): (() => void) => () => {};
