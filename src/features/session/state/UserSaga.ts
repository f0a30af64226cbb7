export function* watchUser(): Generator {}
