/** Only the Broadleaf root has watchers of its own. */
export const rootWatchers = {};
