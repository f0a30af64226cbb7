/** What decides whether an order is paid, and whether a shopper can go on after a refusal. These questions come first. */
export const askFirst = [
  '**How does an order say that it is paid?** Many shops make the order first and have it paid on the bank’s page. The app trusts the return page. Without it, it believes in a payment if the cart has become an order since that page opened, or if its order no longer awaits the payment. An order isn’t paid while its `status`, `progressStatus` or `statusDisplay` says that it is cancelled, that the payment is awaited, such as PENDING_PAYMENT, or has failed: “payment” with a word such as “failed” or “refused”, or DECLINED alone. An order is found by its number, or by the `cartId` (Broadleaf) or `guid` (Hybris) of its cart. If nothing tells, the shopper reads that the payment isn’t confirmed yet. Guests can’t read their orders: if the response to one was lost, its payment counts as being checked, unless it is paid at the door.',
  '**Which cart has the goods after a refused or abandoned payment?** The app goes on with the old cart, or with the one that it gets from `POST /users/{userId}/carts` or `/api/cart-operations/cart/resolve`. It adds no goods again itself. A Broadleaf cart that was closed for a payment is asked back with `POST /api/checkout-operations/cart/{cart}/start/{reference}`, but only when the shopper wants to pay again: the bank may still be asking about that payment. If the app was closed meanwhile, a Hybris basket is empty until that payment has ended, or for an hour if its order can’t be found. Until then the app opens a new cart only for the next article, because that one would hide the goods. A guest’s new cart can’t be found this way. A guest who signs in gets the goods of the old cart only if it is open by then.',
  '**What if a basket is ordered on one phone while another one pays for it on the bank’s page?** Only the shop can refuse the second order, or cancel the payment. The app sends each cart as it is, and learns of the other order only afterwards.',
];

/**
 * Names of our own without which nobody can buy anything: docs/services.md begins with them. By the title of their
 * chapter; each is a call or a record, the names in it, and what happens when the service has other names.
 */
export const confirmFirst: Record<string, { where: string; names: string; otherwise: string }[]> = {
  'Commerce gateway': [
    {
      where: 'POST /varnelshopscommercews/oauth/token',
      names: 'the path. Also "ANDROID" and "IPHONE", which every Hybris call has as `appId`',
      otherwise: 'No Hybris call is answered: the app shows nothing.',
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
      where: 'POST /users/{userId}/carts',
      names: 'a shopper who is signed in gets the open cart, and a new one only without any',
      otherwise: 'The basket is empty after each sign-in.',
    },
    {
      where: 'PUT /users/{userId}/carts/{cart}/entries/{entry}',
      names:
        '`qty`: the app sends the chosen quantity, though we were told of the difference to the present one. Which is right?',
      otherwise: 'Each changed quantity becomes another number, and shoppers pay for it.',
    },
    {
      where: 'POST /users/{userId}/carts/{cart}/postBillingSavedCard',
      names: '`paymentInfoId` and `cvvNumber`',
      otherwise: 'Saved cards can’t pay.',
    },
    {
      where: 'Hours',
      names: '`id`, unless the date and the hours are enough to book a time',
      otherwise: 'Times chosen for large items aren’t booked.',
    },
  ],
  'Hybris: orders': [
    {
      where: 'POST /users/{userId}/orders',
      names: 'the path, and `cartId`, `guid` and `paymentMode` in the body',
      otherwise: 'No order is placed.',
    },
  ],
  'Broadleaf: shoppers': [
    {
      where: 'GET /auth/login',
      names: 'the cookie `XSRF-TOKEN`, which the forms send back as `_csrf`',
      otherwise: 'Nobody can sign in or create an account.',
    },
    {
      where: 'POST /api/customer/mobile-otp/check',
      names:
        '`mobileNumber` and `otp` in the body, here and wherever a code is checked. We were told of addresses that hold them, but logs keep addresses',
      otherwise: 'Nobody can create an account, and no cash order is confirmed.',
    },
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
  'Card gateways': [
    {
      where: 'POST {actionUrl}',
      names: '`card_security_code`, and all fields where the `gatewayType` is CHECKOUT_COM',
      otherwise: 'New cards can’t pay.',
    },
  ],
};
