interface Subject {
  code?: string;
  orderId?: string;
  /** Some requests wrap the product. */
  product?: Subject;
}

/** The subject of a rail: a product's code, or an order's number. */
export const subjectOf = ({ code, orderId, product }: Subject): string =>
  code ?? orderId ?? product?.code ?? '';
