import type { Entries } from '@/features/cart/models/Entries';

/** Hybris marks lines that ship from abroad itself. */
export const useForeignLines = (_cart: object | null): void => {};
export const useIsFromAbroad = ({ product }: Entries): boolean => product?.isInternationalShippable === true;
