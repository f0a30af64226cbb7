import { CODE128 } from 'jsbarcode/bin/barcodes/CODE128';

/** Readers need this much white on either side, in modules. */
const QUIET = 10;

interface Bars {
  /** Width of the whole code in modules, with the white on both sides. */
  width: number;
  /** Start and width of each dark bar. */
  dark: { from: number; width: number }[];
}

/** Bars of a barcode; none for texts with characters that the code lacks. */
export function barcodeBars(text: string): Bars | undefined {
  const code = text ? new CODE128(text, {}) : undefined;
  if (!code?.valid()) return undefined;
  const { data } = code.encode();
  const dark = [...data.matchAll(/1+/g)].map(({ index, 0: { length: width } }) => ({
    from: QUIET + index,
    width,
  }));
  return { width: data.length + 2 * QUIET, dark };
}
