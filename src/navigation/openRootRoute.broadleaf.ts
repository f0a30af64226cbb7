import { rootSwitch } from './broadleaf/rootSwitch';
import type { OpenRootRoute } from './openRoute';

/** Another tree takes the place of the current one, at the screen that the parameters name. */
export const openRootRoute: OpenRootRoute = (name, { screen }) => rootSwitch.current?.(name, screen);
