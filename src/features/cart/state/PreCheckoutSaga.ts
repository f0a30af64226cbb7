export function* watchGetPreCheckoutBasketData(): Generator {}
