/**
 * Finishes at once without yielding an effect, so running it starts no watcher.
 */
export function* watchRecommendations(): Generator {}
