const formats = new Map<number, Intl.NumberFormat>();

/** An order names hundreds of amounts: a format made anew for each would be most of the answer's time. */
export function amountText(value: number, decimals: number): string {
  const format =
    formats.get(decimals) ??
    new Intl.NumberFormat('en', { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
  formats.set(decimals, format);
  return format.format(value);
}
