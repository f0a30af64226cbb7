/** New addresses begin empty in this root. */
export const rememberStorePlace = async (_store: object): Promise<void> => {};
