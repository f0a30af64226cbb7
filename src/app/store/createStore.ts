import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { SessionService } from '@/features/session/services/SessionService';
import { CommonActions } from '@/store/CommonActions';
import { Logger } from '@/utils/Logger';
import { afterVisit } from './afterVisit';
import { rootReducer } from './rootReducer';
import { startWatchers } from './startWatchers';

export type RootState = ReturnType<typeof rootReducer>;

/** A store whose feature watchers are running. */
export function createStore(preloadedState?: Partial<RootState>) {
  SessionService.start();
  const watchers = createSagaMiddleware({
    onError: (error) => Logger.error('A watcher failed', error),
  });
  const store = configureStore({
    reducer: (state, action) =>
      rootReducer(
        state && CommonActions.resetUserState.match(action) ? afterVisit(state as RootState) : state,
        action,
      ),
    preloadedState,
    // The state is plain JSON and payloads may carry callbacks; the checks cost seconds on large pages.
    middleware: (defaults) =>
      defaults({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(watchers),
  });
  watchers.setContext({ store: { dispatch: store.dispatch, getState: store.getState } });
  watchers.run(startWatchers);
  return store;
}

export type AppStore = ReturnType<typeof createStore>;
