export function* watchFavourite(): Generator {}
