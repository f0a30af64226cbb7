import { CommonActions } from '@react-navigation/native';
import { inside, type OpenRootRoute } from './openRoute';

/** Closes everything else, so that there is no way back. */
export const openRootRoute: OpenRootRoute = (name, params, dispatch) =>
  dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: inside(name, params) }] }));
