/**
 * Names of our own without which nobody can buy anything: docs/services.md begins with them. By the title of their
 * chapter; each is a call or a record, the names in it, and what happens when the service has other names.
 */
export const confirmFirst: Record<string, { where: string; names: string; otherwise: string }[]> = {
  'Commerce gateway': [
    {
      where: 'POST /varnelshopscommercews/oauth/token',
      names: 'the path',
      otherwise: 'No Hybris call has a token: the app shows nothing.',
    },
  ],
  'Hybris: shoppers': [
    {
      where: 'POST /users',
      names:
        '`mobileNumber` with a "+": the app sends "+971501234567" everywhere, also as `username` at the sign-in',
      otherwise: 'Nobody can sign in by number: the app says that the password is wrong.',
    },
  ],
  'Hybris: basket and payment': [
    {
      where: '/users/{userId}/carts/{cart}',
      names: 'this path, and `shippingdetails`, `billingdetails` and `paymode` below it',
      otherwise: 'There is no basket, no delivery step or no way to pay.',
    },
    {
      where: 'PUT /users/{userId}/carts/{cart}/entries/{entry}',
      names: '`qty`: the app sends the chosen quantity. Or is it the difference to the present one?',
      otherwise: 'Each changed quantity becomes another number, and shoppers pay for it.',
    },
  ],
  'Hybris: orders': [
    { where: 'POST /users/{userId}/orders', names: 'the path', otherwise: 'No order is placed.' },
  ],
  'Broadleaf: basket and payment': [
    {
      where: '/api/cart-operations/cart/{cart}',
      names:
        'this path, and `guest-token`, `items`, `fulfillment-options`, `fulfillment-groups` and `payment-options` below it',
      otherwise: 'There is no basket, no delivery step or no way to pay.',
    },
    {
      where: '/api/checkout-operations',
      names: 'this path, and `cash-order` below it',
      otherwise: 'No order is placed.',
    },
  ],
  'Broadleaf: orders': [
    {
      where: 'Fulfilment',
      names: '`items`, the pieces of a parcel',
      otherwise: 'Ordered goods have no price, and can’t be cancelled or returned.',
    },
  ],
};
