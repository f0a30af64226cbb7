import { CommonActions } from '@react-navigation/native';
import { inside, type OpenRootRoute } from './openRoute';

/** Leaves nothing of what was open, so that no way leads back to it. */
export const openRootRoute: OpenRootRoute = (name, params, dispatch) =>
  dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: inside(name, params) }] }));
