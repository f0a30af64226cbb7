/*
 * Pins down, as a table of methods and paths, which calls isFormCall takes for forms and which
 * stay JSON.
 */
import { expect, test } from 'vitest';
import { isFormCall } from './encodeBody';

const USER = 'v2/zentoae/en/users/current';

// Many rows come in pairs that differ in one respect. The same address is a form for patch but not
// for put, "/reviews" is one but "/reviews/2" is not because that rule looks at the end of the
// path, and "/carts?fields=FULL" still counts since the query is cut off first.
test.each([
  ['post', '/oauth/token', true],
  ['post', 'v2/zentoae/en/users', true],
  ['get', 'v2/zentoae/en/users', false],
  ['patch', USER, true],
  ['put', USER, false],
  ['post', `${USER}/addresses/12`, true],
  ['post', `${USER}/carts`, true],
  ['post', `${USER}/carts?fields=FULL`, true],
  ['post', `${USER}/carts/7/entries`, true],
  ['post', `${USER}/carts/7/removeentries`, false],
  ['post', `${USER}/carts/7/removeGiftCard`, true],
  ['post', `${USER}/carts/7/addProductsToCart`, false],
  ['post', 'v2/zentoae/en/customer/wishlist/current/addProduct', true],
  ['delete', 'v2/zentoae/en/customer/wishlist/current/removeProduct', false],
  ['post', `${USER}/loyalty/linkCard`, true],
  ['post', `${USER}/loyalty/createLoyaltyAccount`, false],
  ['post', `${USER}/loyalty/loyaltyPassUrl`, false],
  ['post', `${USER}/verify/mobile/otp`, true],
  ['get', `${USER}/verify/mobile/otp`, false],
  ['post', 'v2/zentoae/en/products/1/reviews', true],
  ['post', 'v2/zentoae/en/products/1/reviews/2', false],
  ['post', 'v2/zentoae/en/storeLocator', true],
  ['get', 'v2/zentoae/en/storeLocator', false],
  ['post', `${USER}/addGiftCard`, false],
])('%s %s is sent as a form: %s', (method, url, isForm) => {
  expect(isFormCall(url, method)).toBe(isForm);
});
