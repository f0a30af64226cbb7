/** A line of an order's summary: what it is for, and the amount as text. A minus before it is a deduction. */
export class OrderSubTotalSummary {
  /** Whose large items the line charges for. */
  concept?: string;
  /** Of a delivery; 0 when it is free. */
  costValue = 0;
  isGdms = false;
  /** What delivery costs can be explained. */
  isDelivery = false;
  valueColor?: string;
  /** Shown with the currency in place of `value`. */
  priceValue?: number;

  constructor(
    public title: string,
    public value: string,
    /** Stands below the title. */
    public description = '',
    /** Of a voucher that makes delivery free. */
    public freeShipping = false,
    public furnitureFreeShipping = false,
    public appliedAmount = 0,
  ) {}
}
