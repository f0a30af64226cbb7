import type { NavigationState } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import { rootRoutes } from '@/navigation/routes/rootRoutes';
import type { Route } from '@/navigation/routes/routeTable';
import { closesWithVisit } from './screens';

/** Names of the routes whose page closes when the shopper leaves. */
const namesOfClosing = (routes: Pick<Route, 'name' | 'shows'>[]): string[] =>
  routes.flatMap(({ name, shows }) => {
    if (typeof shows === 'string') return closesWithVisit(shows) ? name : [];
    return namesOfClosing('tabs' in shows ? shows.tabs : shows.routes);
  });

/**
 * Another tab with its start page only. That page stays open: a new one would load at once, while the store still has
 * the basket of the shopper who leaves.
 */
function keepStartPage(tab: NavigationState['routes'][number]): NavigationState['routes'][number] {
  const { key, name } = tab;
  const stack = tab.state as NavigationState | undefined;
  const start = stack?.routes[0];
  if (!start || start.name !== stack.routeNames[0]) return { key, name };
  return { key, name, state: { ...stack, routes: [{ key: start.key, name: start.name }], index: 0 } };
}

/** The state without these routes; undefined for a stack that held nothing else. */
function removeRoutes(names: Set<string>, state: NavigationState): NavigationState | undefined {
  const routes = state.routes.flatMap((route, at) => {
    if (state.type === 'tab' && at !== state.index) return keepStartPage(route);
    const { key, name } = route;
    if (!route.state) return names.has(name) ? [] : route;
    const inner = removeRoutes(names, route.state as NavigationState);
    // The route's parameters are dropped: they may still name a closed page.
    if (inner) return { key, name, state: inner };
    return state.type === 'tab' ? { key, name } : [];
  });
  return routes.length > 0
    ? { ...state, routes, index: Math.min(state.index, routes.length - 1) }
    : undefined;
}

/**
 * Closes pages with data of the shopper who leaves, and resets the other tabs: the next shopper must not see earlier
 * searches and products.
 */
export function closeShopperPages(): void {
  const { navigation } = NavigationService;
  const state = navigation?.isReady() && navigation.getRootState();
  const remainingState = state && removeRoutes(new Set(namesOfClosing(rootRoutes)), state);
  if (remainingState) navigation?.resetRoot(remainingState);
}
