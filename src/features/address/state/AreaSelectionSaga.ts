export function* watchAreaSelectionData(): Generator {}
