export function* watchGetReferralData(): Generator {}
