import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TextKey } from '@/i18n/TextKey';
import { type RouteKey, RouteNames } from '../RouteNames';
import type { ScreenKey } from '../ScreenKey';

export type RouteOptions = NativeStackNavigationOptions;

export interface Route {
  name: string;
  shows: ScreenKey | Navigator;
  options?: RouteOptions;
  /** The screen takes the place of the tabs too. */
  hidesTabs?: boolean;
}

/** A stack starts at its first route. */
export interface Stack {
  routes: Route[];
  /** For every screen of the stack. */
  options?: RouteOptions;
}

export interface Tab {
  name: string;
  shows: Stack;
  label: TextKey;
  icon: string;
  /** Counts the pieces in the basket. */
  hasBadge?: boolean;
  /** A hidden tab's stack is still opened by its name. */
  isShown: () => boolean;
}

export interface Tabs {
  tabs: Tab[];
}

export type Navigator = Stack | Tabs;
type Shown = Route['shows'] | Omit<Route, 'name'>;

const named = (name: string, shown: Shown): Route =>
  typeof shown === 'object' && 'shows' in shown ? { name, ...shown } : { name, shows: shown };

/** Routes under the names of their keys, in the order of the table. */
export const routes = (table: Partial<Record<RouteKey, Shown>>): Route[] =>
  Object.entries(table).map(([key, shown]) => named(RouteNames[key as RouteKey], shown));

/** Routes under names with a stack's own text in front. */
export const prefixedRoutes = (prefix: string, table: Partial<Record<RouteKey, Shown>>): Route[] =>
  routes(table).map((route) => ({ ...route, name: prefix + route.name }));

/** One list out of several; where two have a name, the first one's route stays. */
export function together(...lists: Route[][]): Route[] {
  const byName = new Map<string, Route>();
  for (const route of lists.flat()) if (!byName.has(route.name)) byName.set(route.name, route);
  return [...byName.values()];
}

export const noSwipeBack: RouteOptions = { gestureEnabled: false };
