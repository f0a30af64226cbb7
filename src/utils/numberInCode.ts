/**
 * Back ends put the brand's letters before a product's number ("zn20391310"), which the search index may leave out.
 * Codes are compared by this number.
 */
export const numberInCode = (code: string): string => code.replace(/^\D+(?=\d)/, '');
