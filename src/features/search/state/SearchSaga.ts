export function* watchSearch(): Generator {}
