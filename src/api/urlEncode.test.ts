import { expect, it } from 'vitest';
import { urlEncode } from './urlEncode';

it('writes records as JSON, and nothing for a missing value', () => {
  const fields = { name: 'Mona & Co', more: { a: [1] }, none: undefined, off: false };
  expect(Object.fromEntries(new URLSearchParams(urlEncode(fields)))).toEqual({
    name: 'Mona & Co',
    more: '{"a":[1]}',
    none: '',
    off: 'false',
  });
});
