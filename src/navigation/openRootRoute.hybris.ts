import { CommonActions } from '@react-navigation/native';
import { type OpenRootRoute, paramsInside } from './openRouteAction';

/** Closes everything else, so that there is no way back. */
export const openRootRoute: OpenRootRoute = (name, params, dispatch) =>
  dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: paramsInside(name, params) }] }));
