export function* watchGetProductData(): Generator {}
