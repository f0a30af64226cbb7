export function* watchMyList(): Generator {}
