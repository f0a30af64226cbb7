export function* watchRecommendations(): Generator {}
