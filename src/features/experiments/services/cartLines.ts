import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';

/** A line of the basket or of an order in the engine's terms. */
export interface EngineCartEntry {
  baseProductPK: string;
  code: string;
  currencyISO: string;
  quantity: number;
  unitPrice: number;
}

/** An entry is a line itself, or groups the lines of a bundle. */
export interface BasketEntry {
  hasEntries?: boolean;
  entries?: BasketEntry[];
  cartEntry?: EngineCartEntry;
}

export interface EngineCartLine {
  pid: string;
  sku: string;
  currency: string;
  quantity: number;
  value: string;
}

/** The engine refuses a whole request for a third decimal. */
const twoDecimals = (amount: number): number => roundAmount(amount, 2);

/** Hybris reports the cost of the line, Broadleaf that of one piece. */
function formatLineValue({ unitPrice, quantity }: EngineCartEntry, isInBundle: boolean): string {
  if (isHybris) return String(twoDecimals(unitPrice * quantity));
  return isInBundle ? String(twoDecimals(unitPrice)) : twoDecimals(unitPrice).toFixed(2);
}

const lineOf = (entry: EngineCartEntry | undefined, isInBundle = false): EngineCartLine[] =>
  entry
    ? [
        {
          pid: entry.baseProductPK,
          sku: entry.code,
          currency: entry.currencyISO,
          quantity: entry.quantity,
          value: formatLineValue(entry, isInBundle),
        },
      ]
    : [];

export const getCartLinesFromEntries = (entries: readonly BasketEntry[] = []): EngineCartLine[] =>
  entries.flatMap(({ hasEntries, entries: parts = [], cartEntry }) =>
    hasEntries ? parts.flatMap((part) => lineOf(part.cartEntry, true)) : lineOf(cartEntry),
  );
