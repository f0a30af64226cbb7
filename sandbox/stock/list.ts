/*
 * Shows the stock of the special products as a table, with one row for each size of each colour.
 * The row id is the sku, which the buttons take to change the count through sell.
 */
import { special } from '../catalogue/catalogue';
import type { List } from '../panel/List';
import { Refusal } from '../Refusal';
import { sell, stockOf } from './stock';

/** Only the special products: there are too many others to show. */
export const stockList: List = {
  key: 'stock',
  title: 'Stock',
  rows: (world) =>
    Object.values(special).flatMap(({ name, colours }) =>
      colours.flatMap((colour) =>
        colour.skus.map(({ sku, size }) => ({
          id: sku,
          product: [name.en, colour.name.en, size?.label.en].filter(Boolean).join(', '),
          pieces: stockOf(world, sku),
        })),
      ),
    ),
  buttons: {
    'sell one': (world, sku) => {
      // sell has no lower limit of its own, so an article without stock is refused here.
      if (stockOf(world, sku) === 0) throw new Refusal('out of stock', sku);
      sell(world, sku, 1);
    },
    'sell out': (world, sku) => sell(world, sku, stockOf(world, sku)),
    'add ten': (world, sku) => sell(world, sku, -10),
  },
};
