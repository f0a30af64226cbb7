export const discovery = {
  close: 'Close',
  failedToAddCart: 'We could not add this product to your basket.',
  searchPlaceHolder: 'Search products and brands',
} as const;
