/** "ZQ-1234" and "zento_1234" are 1234 to the stock service. */
export const stockId = (code: string): string => code.replace(/^[a-z]+[-_:\s]+/i, '');
