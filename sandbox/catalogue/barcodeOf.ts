/** The barcode on an article's label: 20 marks a shop's own numbers, and the last digit is a checksum. */
export function barcodeOf(article: string): string {
  const number = `20${article.padStart(10, '0').slice(-10)}`;
  const sum = [...number].reduce((total, digit, at) => total + Number(digit) * (at % 2 ? 3 : 1), 0);
  return `${number}${(10 - (sum % 10)) % 10}`;
}
