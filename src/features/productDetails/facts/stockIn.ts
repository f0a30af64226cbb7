interface WarehouseStock {
  key: string;
  /** Listings may only say whether there are any. */
  value: number | boolean;
}

/** Pieces in one warehouse. Oversold goods have less than 0. */
export const stockIn = (warehouses: readonly WarehouseStock[], code: string): number =>
  Math.max(0, Number(warehouses.find(({ key }) => key === code)?.value ?? 0));
