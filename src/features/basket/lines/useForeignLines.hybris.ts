import type { Entries } from '@/features/cart/models/Entries';

/** The lines of this root know where they are sent from. */
export const useForeignLines = (_cart: object | null): void => {};
export const useIsFromAbroad = ({ product }: Entries): boolean => product?.isInternationalShippable === true;
