/** Whether a store nearby has one product or article, and can send it at once. */
export interface FfsLine {
  refId: string;
  /** A product code or an article. */
  lineId: string;
  availability: boolean;
  availableQty: number;
  formattedDeliveryDate?: string;
}

export interface FfsAnswer {
  success?: boolean;
  lines?: FfsLine[];
}
