/** This root's account screen builds its menus itself. */
export const menuSelectors = (_isSignedIn: unknown) => ({});
