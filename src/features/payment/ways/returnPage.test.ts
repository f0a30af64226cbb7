import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { returnPage } from './returnPage';

const END = isHybris ? 'payments/parseSubcriptionResponse' : 'checkout/parseSubcriptionResponse';
const home = () => ConfigHelper.getHtmlDomainName();

test('a payment may also end on the host of the services, when the web shop has another', () => {
  vi.spyOn(ConfigHelper, 'getBaseBLURL').mockReturnValue('https://api.zento.example/broadleaf');
  expect(returnPage.matches(`https://api.zento.example/${END}`)).toBe(true);
  expect(returnPage.getHosts()).toContain('https://api.zento.example/broadleaf');
});

test.runIf(!isHybris)('the page of a new card also counts without “Response” in its address', () => {
  expect(returnPage.matches(`${home()}/checkout/parseSubcription`)).toBe(true);
});

test('only the back end’s own page counts as the end of a payment', () => {
  const at = (address: string) => returnPage.matches(address);
  expect([at(`${home()}/${END}?attempt=1`), at(`${home()}/${END}#x`)]).toEqual([true, true]);
  expect([
    at(`https://bank.example/${END}`),
    at(`https://bank.example/pay?back=${home()}/${END}`),
    at(`${home()}/help?from=/${END}`),
    at(`${home()}/${END}/more`),
    at('about:blank'),
    at('%'),
  ]).not.toContain(true);
});

test.each([
  ['{"success":true,"name":"A & B"}', { success: true, name: 'A & B' }],
  ['{"success":', undefined],
])('the JSON in a page is read, unless it was cut off: %s', (json, answer) => {
  const html = json.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  expect(returnPage.readRecord(`<head><meta charset="utf-8"></head><body><pre>${html}</pre></body>`)).toEqual(
    answer,
  );
});

test('an answer in XML elements is read too, and a page without any is no answer', () => {
  const fields =
    '<id>7</id><month>05</month><cart><errors><code>a</code></errors><errors><code>b</code><errors>B &amp; C</errors></errors></cart><saved>true</saved><none></none>';
  const record = `<qRTCheckout>${fields}</qRTCheckout>`;
  for (const page of [`<body><div>${record}</div></body>`, `<?xml version="1.0"?>${record}`, fields])
    expect(returnPage.readRecord(page)).toEqual({
      id: 7,
      month: '05',
      saved: true,
      cart: { errors: [{ code: 'a' }, { code: 'b', errors: 'B & C' }] },
    });
  expect([returnPage.readRecord('<body><h1>Bad gateway</h1></body>'), returnPage.readRecord({})]).toEqual([
    undefined,
    undefined,
  ]);
});
