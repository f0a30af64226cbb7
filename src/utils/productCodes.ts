/**
 * Back ends put the brand's letters before a product's number ("zn20391310", "ZN-20391310"), which the search index may
 * leave out. Codes of any other form stay as they are.
 */
export const numberInCode = (code: string): string => code.replace(/^[a-z]+[-_]?(?=\d)/i, '');

/**
 * Finds the code that names the same product: the same one, or one that only lacks the letters, or only adds them. Two
 * codes with different letters are two products.
 */
export function codeFinder(codes: Iterable<string>): (code: string) => string | undefined {
  const exactCodes = new Set(codes);
  const codesByNumber = new Map([...exactCodes].map((code) => [numberInCode(code), code]));
  return (code) => {
    if (exactCodes.has(code)) return code;
    const number = numberInCode(code);
    if (number === code) return codesByNumber.get(number);
    return exactCodes.has(number) ? number : undefined;
  };
}

export const isSameProduct = (code: string, otherCode: string): boolean =>
  codeFinder([code])(otherCode) !== undefined;
