import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { Surroundings } from './getRouteForStack';
import { RouteNames } from './RouteNames';
import { pathTo } from './routes/pathTo';
import { tabStacks } from './routes/tabStacks';

export type Params = object;
export type Dispatch = (action: NavigationAction) => void;
export type OpenRootRoute = (name: string, params: Params & { screen?: string }, dispatch: Dispatch) => void;

/** Where a screen that is opened inside has the first one beneath it, so that back leads there. */
const withFirstScreen = new Set<string>([
  RouteNames.app,
  ...(Object.keys(tabStacks) as (keyof typeof tabStacks)[]).map((key) => RouteNames[key]),
]);

/** Parameters that name a screen inside the route bring that screen forward. */
export const inside = (route: string, params: Params): Params =>
  'screen' in params ? { pop: true, initial: !withFirstScreen.has(route), ...params } : params;

const onwards = ([route, next, ...rest]: string[], params: Params): Params =>
  inside(route, next ? { screen: next, params: onwards([next, ...rest], params) } : params);

/**
 * Opens a route or brings it forward. The kit finds it only in the navigators around the current screen; one of
 * another tab or stack is reached by the way there. While no tabs are shown, there is no such way.
 */
export function openRoute(
  name: string,
  params: Params,
  surroundings: Surroundings,
): NavigationAction | undefined {
  const isNear = (route: string) => surroundings.some((names) => names.includes(route));
  const path = isNear(name) ? [name] : pathTo(name);
  const start = path.findLastIndex(isNear);
  if (start < 0) return undefined;
  const way = path.slice(start);
  return CommonActions.navigate(way[0], onwards(way, params), { pop: true });
}
