import { rootSwitch } from './broadleaf/rootSwitch';
import type { OpenRootRoute } from './openRouteAction';

/** Replaces the whole tree of screens by another one, opened at `screen`. */
export const openRootRoute: OpenRootRoute = (name, { screen }) => rootSwitch.current?.(name, screen);
