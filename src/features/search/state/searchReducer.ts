import { createReducer } from '@reduxjs/toolkit';
import { isHybris } from '@/app/root';
import { type CommonActions, CommonActionTypes } from '@/app/store/CommonActions';

type ResetStack = ReturnType<typeof CommonActions.resetSearchStackState>;

export const initialStackState = {};

export const initialSearchState: { byStack: Record<string, typeof initialStackState> } = {
  byStack: {},
};

export const searchReducer = createReducer(initialSearchState, (builder) => {
  if (isHybris) return;
  builder.addCase(CommonActionTypes.RESET_SEARCH_STACK_STATE, (state, action: ResetStack) => {
    state.byStack[action.payload] = { ...initialStackState };
  });
});
