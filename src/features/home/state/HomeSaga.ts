export function* watchGetCMSPageData(): Generator {}
