/** Only the Hybris root has slices of its own. */
export const rootReducers = {};
