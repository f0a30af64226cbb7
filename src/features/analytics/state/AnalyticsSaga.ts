export function* watchAnalytics(): Generator {}
