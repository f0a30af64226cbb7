/** Tells whether a nearby store can send a product or article at once. */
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
