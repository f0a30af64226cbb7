export function* watchGiftCard(): Generator {}
