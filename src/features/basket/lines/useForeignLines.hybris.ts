import type { CartLine } from '@/features/cart/models/CartLine';

/** Hybris marks lines that ship from abroad itself. */
export const useForeignLines = (_cart: object | null): void => {};
export const useIsFromAbroad = ({ product }: CartLine): boolean => product?.isInternationalShippable === true;
