import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { NavigationService } from './NavigationService';
import { openRouteAction, type Params, type Surroundings } from './openRouteAction';
import type { RouteKey } from './RouteKey';
import type { OpenRoute, RouteParams } from './RouteParams';

type ChangeParams = <Name extends keyof RouteParams = never>(params: Partial<RouteParams[Name]>) => void;

/** Navigation from a screen. A name means the nearest route that has it. */
export interface AppNavigation {
  surroundings: () => Surroundings;
  /** Opens a route or brings it forward, wherever it is. */
  navigate: OpenRoute;
  push: OpenRoute;
  replace: OpenRoute;
  goBack: () => void;
  /** Goes back and adds these to the parameters of the screen below, which is named as `returnWith<'basket'>`. */
  returnWith: ChangeParams;
  pop: (count?: number) => void;
  popToTop: () => void;
  /** Changes parameters of the screen itself: `setParams<'basket'>`. */
  setParams: ChangeParams;
  isFocused: () => boolean;
  /** The returned function removes the listener. */
  addListener: (event: 'focus' | 'blur' | 'beforeRemove', listener: () => void) => () => void;
  getParent: () => NavigationProp<ParamListBase> | undefined;
  dispatch: (action: NavigationAction) => void;
}

type KitNavigation = NavigationProp<ParamListBase>;

function surroundingsOf(navigation: KitNavigation): Surroundings {
  const parent = navigation.getParent<KitNavigation | undefined>();
  return [navigation.getState().routeNames, ...(parent ? surroundingsOf(parent) : [])];
}

/** Closes the calling screen, even beneath others, which stay. Does nothing when it has closed already. */
function closeScreen(navigation: KitNavigation, source: string, count = 1): void {
  const { routes, key: target } = navigation.getState();
  const at = routes.findIndex(({ key }) => key === source);
  if (at > 0) navigation.dispatch({ ...StackActions.pop(count), target, source });
  if (at !== 0 || routes.length > 1) return;
  // A stack closes together with its only screen.
  const parent = navigation.getParent<KitNavigation | undefined>();
  const parentState = parent?.getState();
  const ownRoute = parentState?.routes.find(({ state }) => state?.key === target);
  if (parent && ownRoute && parentState?.type === 'stack') closeScreen(parent, ownRoute.key);
  else if (navigation.isFocused()) navigation.goBack();
}

/** The screen's navigation, the same object for as long as the screen is open. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<KitNavigation>();
  const { key: source } = useRoute();

  return useMemo(() => {
    const { dispatch } = navigation;
    const surroundings = () => surroundingsOf(navigation);
    /** A screen that was closed while it was still working must not close the screen below as well. */
    const isOpen = () => navigation.getState().routes.some(({ key }) => key === source);
    const pop = (count?: number) => closeScreen(navigation, source, count);
    return {
      surroundings,
      navigate(name: RouteKey, params: Params = {}) {
        const action = NavigationService.isRootRoute(name)
          ? undefined
          : openRouteAction(name, params, surroundings());
        if (action) dispatch(action);
        else NavigationService.navigationToScreen(name, params);
      },
      push(name: RouteKey, params?: Params) {
        const { routes, index } = navigation.getState();
        // A second press may arrive after the first one has opened that screen.
        if (routes[index].name === name && routes[index - 1]?.key === source) return;
        if (surroundings().some((names) => names.includes(name))) dispatch(StackActions.push(name, params));
        else NavigationService.navigationToScreen(name, params);
      },
      replace(name: RouteKey, params?: Params) {
        const { key, routeNames, routes } = navigation.getState();
        const isInTab = navigation.getParent<KitNavigation | undefined>()?.getState().type === 'tab';
        if (isInTab && routes[0].key === source) {
          // A tab keeps its first screen, which opens only with the tab.
          if (navigation.isFocused()) dispatch(StackActions.push(name, params));
          return;
        }
        // Other screens may have opened on top meanwhile.
        const place = routeNames.includes(name) ? { target: key, source } : {};
        if (isOpen()) dispatch({ ...StackActions.replace(name, params), ...place });
      },
      goBack: () => pop(),
      returnWith(params) {
        const { routes } = navigation.getState();
        const previousRoute = routes[routes.findIndex(({ key }) => key === source) - 1];
        if (previousRoute) dispatch({ ...CommonActions.setParams(params), source: previousRoute.key });
        pop();
      },
      pop,
      popToTop: () => dispatch(StackActions.popToTop()),
      setParams: navigation.setParams,
      isFocused: navigation.isFocused,
      addListener: (event, listener) => navigation.addListener(event as 'focus', listener),
      getParent: () => navigation.getParent(),
      dispatch,
    };
  }, [navigation, source]);
}

/** The same object for every render, so that effects on the parameters run once. */
const NONE: object = {};

/** The parameters of the screen that this route shows. Changes redraw the screen. */
export const useParams = <Name extends RouteKey & keyof RouteParams>(): RouteParams[Name] =>
  (useRoute().params ?? NONE) as RouteParams[Name];
