export function* watchCart(): Generator {}
