import type { ReactElement } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';

/** A row of another kind between the products. */
export interface GridInsert {
  id: string;
  /** Complete rows above it. */
  row?: number;
  /** Number of products above it. It takes the next start of a row. */
  after?: number;
  render: () => ReactElement;
}

export type GridRow =
  | { kind: 'products' | 'wide'; id: string; products: readonly SearchProduct[]; start: number }
  | { kind: 'insert'; id: string; insert: GridInsert };

interface Settings {
  columns?: number;
  /** Number of products in the complete list, if some of them get a row of their own. */
  totalWithWideTiles?: number;
  inserts?: readonly GridInsert[];
}

/**
 * True for every fifth product in a list of two columns, which gets a row of its own. Hybris begins with the third, if
 * enough products follow.
 */
export const isWide = (at: number, total: number): boolean =>
  isHybris ? at % 5 === 2 && (total === 3 || 6 * ((at - 2) / 5) + 3 <= total) : at % 5 === 4 && at < total;

/** Lays a list out in rows. A row that is complete never changes when more products come. */
export function gridRows(
  products: readonly SearchProduct[],
  { columns = 2, totalWithWideTiles = 0, inserts = [] }: Settings,
): GridRow[] {
  const rows: GridRow[] = [];
  const pendingInserts = new Set(inserts);
  let completeRows = 0;

  const addDueInserts = (at: number): void => {
    for (const insert of pendingInserts) {
      const isDue = insert.after === undefined ? insert.row === completeRows : insert.after <= at;
      if (!isDue) continue;
      pendingInserts.delete(insert);
      rows.push({ kind: 'insert', id: `insert:${insert.id}`, insert });
    }
  };

  for (let at = 0; at < products.length; ) {
    addDueInserts(at);
    const { id } = products[at];
    if (isWide(at, totalWithWideTiles)) {
      rows.push({ kind: 'wide', id, products: [products[at]], start: at });
      at += 1;
      completeRows += 1;
    } else {
      const row = products.slice(at, at + columns);
      rows.push({ kind: 'products', id, products: row, start: at });
      at += row.length;
      if (row.length === columns) completeRows += 1;
    }
  }
  if (products.length > 0) addDueInserts(products.length);
  return rows;
}
