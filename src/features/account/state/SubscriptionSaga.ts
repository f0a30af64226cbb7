export function* watchSubscriptions(): Generator {}
