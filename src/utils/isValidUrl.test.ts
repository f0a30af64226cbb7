/*
 * Checks which texts count as web addresses: a scheme without a host, a missing scheme, a space,
 * or another scheme in front is refused.
 */
import { expect, it } from 'vitest';
import { isValidUrl } from './isValidUrl';

it.each([
  ['https://media.zento.test/a.png?w=2', true],
  ['http://localhost:5173/svc/page', true],
  ['https://', false],
  ['www.zento.test', false],
  ['https://zento.test/a b', false],
  ['javascript:alert(1)//https://zento.test', false],
])('tells whether %j is a web address: %j', (text, isUrl) => {
  expect(isValidUrl(text)).toBe(isUrl);
});
