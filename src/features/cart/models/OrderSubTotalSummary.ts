/** A row of an order's summary: title and amount as text. A minus marks a deduction. */
export class OrderSubTotalSummary {
  /** Store brand of the large items that the row charges for. */
  concept?: string;
  /** Delivery cost; 0 when it is free. */
  costValue = 0;
  isGdms = false;
  /** Shows a button that explains the delivery costs. */
  isDelivery = false;
  valueColor?: string;
  /** Shown with the currency in place of `value`. */
  priceValue?: number;

  constructor(
    public title: string,
    public value: string,
    /** Text below the title. */
    public description = '',
    /** Amount of a voucher that makes delivery free. */
    public freeShipping = false,
    public furnitureFreeShipping = false,
    public appliedAmount = 0,
  ) {}
}
