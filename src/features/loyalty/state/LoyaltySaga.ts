export function* watchLoyalty(): Generator {}
