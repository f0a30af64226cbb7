interface Asked {
  code?: string;
  orderId?: string;
  /** Some requests wrap the product. */
  product?: Asked;
}

/** The subject of a rail: a product's code, or an order's number. */
export const subjectOf = ({ code, orderId, product }: Asked = {}): string =>
  code ?? orderId ?? product?.code ?? '';
