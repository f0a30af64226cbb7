export function* watchOrder(): Generator {}
