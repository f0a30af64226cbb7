/** Merchandisers of this root have their tiles among the category's content. */
export function* merchandiseWatcher(): Generator {}
