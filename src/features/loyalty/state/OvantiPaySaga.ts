export function* watchOvantiPay(): Generator {}
