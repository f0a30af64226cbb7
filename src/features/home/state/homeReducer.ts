import { createReducer } from '@reduxjs/toolkit';
import { isHybris } from '@/app/root';
import { type CommonActions, CommonActionTypes } from '@/app/store/CommonActions';

type SetLocation = ReturnType<typeof CommonActions.setDefaultlocation>;
type ReInitialize = ReturnType<typeof CommonActions.reInitializeApp>;

export interface HomeState {
  loaders: Record<string, boolean>;
  reInitialingApp?: boolean;
  storelocationId?: string;
}

export const initialHomeState: HomeState = { loaders: { homeCMS: false } };

export const homeReducer = createReducer(initialHomeState, (builder) => {
  if (isHybris) return;
  builder
    // The home page loads anew for the next shopper, beside whatever else is loading.
    .addCase(CommonActionTypes.RESET_USER_STATE, (state) => ({
      ...initialHomeState,
      loaders: { ...state.loaders, homeCMS: true },
    }))
    .addCase(CommonActionTypes.RE_INITIALIZE_APP, (state, action: ReInitialize) => {
      state.reInitialingApp = action.payload;
    })
    .addCase(CommonActionTypes.SET_LOCATION_ID, (state, action: SetLocation) => {
      state.storelocationId = action.payload;
    });
});
