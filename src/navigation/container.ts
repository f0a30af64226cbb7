import type {
  NavigationAction,
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import type { Surroundings } from './openRouteAction';

export type Container = NavigationContainerRef<ParamListBase>;

let container: Container | undefined;

export function setContainer(reference: Container | null): void {
  container = reference ?? undefined;
}

export const anyContainer = (): Container | undefined => container;

/** The container; undefined until a screen is rendered. Earlier actions are dropped, except for screens to open. */
export const readyContainer = (): Container | undefined => (container?.isReady() ? container : undefined);
export const dispatch = (action: NavigationAction): void => readyContainer()?.dispatch(action);

/** The states around the current screen, its own stack's first. */
export function statesInsideOut(): NavigationState[] {
  const levels: NavigationState[] = [];
  let state = readyContainer()?.getRootState();
  while (state?.routeNames) {
    levels.unshift(state);
    state = state.routes[state.index].state as NavigationState | undefined;
  }
  return levels;
}

export const surroundings = (): Surroundings => statesInsideOut().map(({ routeNames }) => routeNames);

export const areTabsShown = (): boolean => surroundings().some((names) => names.includes('appStack'));
