/** The other root keeps more in the store. */
export const ownReducers = {};
