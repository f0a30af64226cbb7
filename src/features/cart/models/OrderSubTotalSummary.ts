/** A row of an order's summary: title and amount as text. A minus marks a deduction. */
export class OrderSubTotalSummary {
  isForLargeItems = false;
  /** Shows a button that explains the delivery costs. */
  isDelivery = false;
  valueColor?: string;

  constructor(
    public title: string,
    public value: string,
    /** Text below the title. */
    public description = '',
  ) {}
}
