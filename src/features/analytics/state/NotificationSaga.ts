export function* watchNotifications(): Generator {}
