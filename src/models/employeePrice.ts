interface Prices {
  price: number;
  wasPrice: number;
}

/** Prices of a product for this shopper. Employees pay less for some, and see the normal price too. */
export const pricesFor = (
  { price, wasPrice, employeePrice = 0 }: Prices & { employeePrice?: number },
  isEmployee: boolean,
): Prices =>
  isEmployee && employeePrice > 0 && employeePrice < price
    ? { price: employeePrice, wasPrice: price }
    : { price, wasPrice };
