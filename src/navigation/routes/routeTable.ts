import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { GlyphName } from '@/components/text/FontIcon';
import type { TextKey } from '@/i18n/TextKey';
import type { ScreenKey } from '../ScreenKey';

export type RouteOptions = NativeStackNavigationOptions;

export interface Route {
  name: string;
  shows: ScreenKey | Navigator;
  options?: RouteOptions | ((screen: { route: RouteProp<ParamListBase> }) => RouteOptions);
  /** The screen covers the tab bar too. */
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
  icon: GlyphName;
  /** Counts the pieces in the basket. */
  hasBadge?: boolean;
  /** A hidden tab's stack can still be opened by its name. */
  isShown: () => boolean;
  /** Name of the tab that is marked instead of a hidden one. */
  marks?: string;
}

export interface Tabs {
  tabs: Tab[];
}

type Navigator = Stack | Tabs;

/** Screens by route name. */
export type RouteTable = Record<string, Route['shows'] | Omit<Route, 'name'> | undefined>;

/** The routes of the tables in their order. Of two with the same name, the first one counts. */
export function routes(...tables: RouteTable[]): Route[] {
  const byName = new Map<string, Route>();
  for (const [name, target] of tables.flatMap((table) => Object.entries(table))) {
    if (!target || byName.has(name)) continue;
    byName.set(
      name,
      typeof target === 'object' && 'shows' in target ? { name, ...target } : { name, shows: target },
    );
  }
  return [...byName.values()];
}

export const noSwipeBack: RouteOptions = { gestureEnabled: false };
