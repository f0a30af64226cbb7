/** A row of an order's summary. */
export interface OrderSubTotalSummary {
  title: string;
  /** Negative for a deduction. Missing for a code that only makes the delivery free. */
  amount?: number;
  /** Text below the title. */
  description?: string;
  isForLargeItems?: boolean;
  /** Shows a button that explains the delivery costs. */
  isDelivery?: boolean;
}
