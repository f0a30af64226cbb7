const formats = new Map<number, Intl.NumberFormat>();

/** Orders contain hundreds of amounts, and creating a format for each would take most of the time. */
export function amountText(value: number, decimals: number): string {
  const format =
    formats.get(decimals) ??
    new Intl.NumberFormat('en', { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
  formats.set(decimals, format);
  return format.format(value);
}
