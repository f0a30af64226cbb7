import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { RouteKey } from './RouteKey';
import { pathTo } from './routes/pathTo';
import { tabTables } from './routes/tabStacks';

export type Params = object;
type Dispatch = (action: NavigationAction) => void;
export type OpenRootRoute = (
  name: RouteKey,
  params: Params & { screen?: RouteKey },
  dispatch: Dispatch,
) => void;

/** Names registered around a screen: those of its own stack first, then those of each level above it. */
export type Surroundings = string[][];

/** True when a screen that opens inside the route gets the route's first screen below it, to go back to. */
const hasFirstScreen = (route: string): boolean => route === 'app' || route in tabTables;

/** Parameters that name a screen inside the route bring that screen forward. */
export const paramsInside = (route: string, params: Params): Params =>
  'screen' in params ? { pop: true, initial: !hasFirstScreen(route), ...params } : params;

const paramsAlong = ([route, next, ...rest]: string[], params: Params): Params =>
  paramsInside(route, next ? { screen: next, params: paramsAlong([next, ...rest], params) } : params);

/**
 * Opens a route or brings it forward. The navigation library only finds routes in the navigators around the current
 * screen; others need the path through their tab or stack. Without tabs there is no such path.
 */
export function openRouteAction(
  name: RouteKey,
  params: Params,
  surroundings: Surroundings,
): NavigationAction | undefined {
  const isNear = (route: string) => surroundings.some((names) => names.includes(route));
  const path: string[] = isNear(name) ? [name] : pathTo(name);
  const start = path.findLastIndex(isNear);
  if (start < 0) return undefined;
  const remainingPath = path.slice(start);
  return CommonActions.navigate(remainingPath[0], paramsAlong(remainingPath, params), { pop: true });
}
