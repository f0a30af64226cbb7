interface Prices {
  price: number;
  wasPrice: number;
}

/** What a product costs this shopper: employees pay less for some, and see what others pay beside it. */
export const pricesFor = (
  { price, wasPrice, employeePrice = 0 }: Prices & { employeePrice?: number },
  isEmployee: boolean,
): Prices =>
  isEmployee && employeePrice > 0 && employeePrice < price
    ? { price: employeePrice, wasPrice: price }
    : { price, wasPrice };
