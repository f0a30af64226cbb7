export function* watchStoreLocator(): Generator {}

export function* watchStoreList(): Generator {}
