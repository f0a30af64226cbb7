export function* watchCSP(): Generator {}
