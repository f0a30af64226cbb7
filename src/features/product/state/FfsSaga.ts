export function* watchFfs(): Generator {}
