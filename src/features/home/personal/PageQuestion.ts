export interface PageQuestion {
  department: string;
  /** Of the products that the page shows. */
  codes: readonly string[];
  /** Of the rails that editors leave to the engine. */
  strategies: readonly string[];
}
