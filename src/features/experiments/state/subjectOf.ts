interface Asked {
  code?: string;
  orderId?: string;
  /** Some requests wrap the product. */
  product?: Asked;
}

/** What a rail was asked for: a product by its code, or an order by its number. */
export const subjectOf = ({ code, orderId, product }: Asked = {}): string =>
  code ?? orderId ?? product?.code ?? '';
