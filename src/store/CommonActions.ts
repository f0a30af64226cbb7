const PREFIX = 'Common/';

export const CommonActionTypes = {
  RESET_USER_STATE: `${PREFIX}RESET_USER_STATE`,
  RESET_PRODUCT_STATE: `${PREFIX}RESET_PRODUCT_STATE`,
  RESET_SEARCH_STACK_STATE: `${PREFIX}RESET_SEARCH_STACK_STATE`,
} as const;

/** Actions that several slices answer to. */
export const CommonActions = {
  resetUserState: () => ({ type: CommonActionTypes.RESET_USER_STATE }),
  resetProductState: () => ({ type: CommonActionTypes.RESET_PRODUCT_STATE }),
  resetSearchStackState: (stackKey: string) => ({
    type: CommonActionTypes.RESET_SEARCH_STACK_STATE,
    payload: stackKey,
  }),
};
