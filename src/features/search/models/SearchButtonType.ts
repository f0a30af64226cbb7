import { isHybris } from '@/root';

/** The buttons of a listing's header that are no facet. */
export const SearchButtonType = { refine: isHybris ? 'Filter' : 'Refine', category: 'Category' } as const;
