import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { Logger } from '@/utils/Logger';
import {
  anyContainer,
  areTabsShown,
  type Container,
  dispatch,
  readyContainer,
  setContainer,
  statesInsideOut,
  surroundings,
} from './container';
import { nameInReports } from './links/nameInReports';
import { openOnceHome } from './onceHome';
import { openRootRoute } from './openRootRoute';
import { openRouteAction, type Params } from './openRouteAction';
import type { RouteKey } from './RouteKey';
import type { OpenRoute, RouteParams } from './RouteParams';
import { rootRoutes } from './routes/rootRoutes';

/** Number of open listings from which a further one replaces them all. */
const MOST_LISTINGS = 5;

function openScreen(name: RouteKey, params: Params): void {
  const action = openRouteAction(name, params, surroundings());
  if (action) dispatch(action);
  else if (areTabsShown()) Logger.warn(`No way leads from here to ${name}`);
  // Without the tabs, as in a new activity on Android, a screen waits for the home page.
  else openOnceHome(async () => openScreen(name, params), 'screen');
}

/**
 * Acts on the nearest stack that has the screen. The sign-in closes as a whole, so pages open above it; tabs and
 * screens of other stacks are only opened.
 */
const onStack =
  (makeAction: (name: RouteKey, params: Params) => NavigationAction): OpenRoute =>
  (name: RouteKey, params: Params = {}) => {
    const level = statesInsideOut().find(
      ({ routeNames }) => routeNames.includes(name) && !routeNames.includes('signIn'),
    );
    if (level?.type === 'stack') dispatch({ ...makeAction(name, params), target: level.key });
    else openScreen(name, params);
  };

/** Closes all screens of the current stack but the first, and opens the new one above it. */
function openAboveFirstScreen(name: RouteKey, params: Params): void {
  const [stack] = statesInsideOut();
  if (!stack) return;
  const [{ key, name: first, params: firstParams }] = stack.routes;
  const routes = [
    { key, name: first, params: firstParams },
    { name, params },
  ];
  dispatch({ ...CommonActions.reset({ index: 1, routes }), target: stack.key });
}

const isRootRoute = (name: string): boolean => rootRoutes.some((route) => route.name === name);

/** A root route replaces all open screens; any other one is opened or brought forward. */
const navigationToScreen: OpenRoute = (name: RouteKey, params: Params = {}) => {
  try {
    if (isRootRoute(name)) openRootRoute(name, params, dispatch);
    else openScreen(name, params);
  } catch (error) {
    Logger.warn(`${name} could not be opened`, error);
  }
};

/** Navigation for code outside screens. */
export const NavigationService = {
  setTopLevelNavigator: setContainer,
  get navigation(): Container | undefined {
    return anyContainer();
  },

  getCurrentScreen: (): string => readyContainer()?.getCurrentRoute()?.name ?? '',
  /** Tells whether exactly this screen is in front. */
  isInFront<Name extends keyof RouteParams>(name: Name, params: Partial<RouteParams[Name]>): boolean {
    const route = readyContainer()?.getCurrentRoute();
    const openParams = { ...route?.params } as Record<string, unknown>;
    return route?.name === name && Object.entries(params).every(([key, value]) => openParams[key] === value);
  },
  /** The open screen's name in analytics. */
  getCurrentScreenName(): string {
    const [screen, stack] = statesInsideOut().map(({ routes, index }) => routes[index].name as RouteKey);
    return screen ? nameInReports(screen, stack) : '';
  },

  isRootRoute,
  navigationToScreen,
  push: onStack(StackActions.push),
  replace: onStack(StackActions.replace),
  openAboveFirstScreen,
  areTooManyOpen: (name: RouteKey): boolean =>
    (statesInsideOut()[0]?.routes.filter((route) => route.name === name).length ?? 0) >= MOST_LISTINGS,

  popToTop: (): void => dispatch(StackActions.popToTop()),
  goBack: (): void => dispatch(CommonActions.goBack()),
};
