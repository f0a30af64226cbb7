import { expect, it } from 'vitest';
import { scrub } from './scrub';

const SECRET = 'S3cret';

it.each([
  ['access_token=S3cret'],
  ['Authorization: Bearer S3cret.part-2/S3cret=='],
  ['authorization: Basic bW9uYTpTM2NyZXQ=', 'bW9uYTpTM2NyZXQ'],
  ['sent with Basic bW9uYTpTM2NyZXQ=', 'bW9uYTpTM2NyZXQ'],
  ['stale eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiJtb25hIn0.c2ln', 'eyJ'],
  ['refused kJ8aPq2LmN5rTz7XcV1bWd4sEf6gHy9uQo0iRk3jYt', 'kJ8a'],
  ['GET https://mona:S3cret@uat.shop.test/en'],
  ['GET https://shop.test/oauth?grant=x&code=S3cret#S3cret'],
  ['GET /v2/zentoae/en/login?otp=S3cret failed'],
  ['opened zento://reset#key=S3cret'],
  ['to https%3A%2F%2Fshop.test%3Fkey%3DS3cret'],
  ['username=mona&password=S3cret'],
  ['searched q=S3cret&sort=asc'],
  ['Your OTP is 482913', '482913'],
  ['{"user":"mona","password":"my \\"S3cret\\" phrase"}'],
  ['answer was {"tokens":["a","S3cret"],"status":401}'],
  ['answer was {\\"password\\":\\"my S3cret\\"}'],
  ['answer was {"password":"my S3cret'],
  ['Password: my S3cret phrase'],
  ['Cookie: id=1; session=S3cret'],
  ['userPin=S3cret'],
  ['card security code: S3cret'],
  [{ headers: { 'X-Auth-Token': SECRET, cookie: [SECRET] } }],
  [{ config: { params: { key: SECRET }, data: 'a=1&b=S3cret' } }],
  [[['refresh_token', SECRET]]],
  [{ 'https://shop.test/?key=S3cret': 200 }],
  [new Error('Refused: token=S3cret')],
  ['paid with 4111 1111 1111 1111', '1111'],
  ['paid 2 4111111111111111 12/28', '4111'],
  ['دفع ٤١١١١١١١١١١١١١١١', '٤١١'],
  [{ card: 5555555555554444 }, '4444'],
  ['mada 4000-0000-0000-0002', '0002'],
  ['mona@example.com is not known', 'mona'],
  ['GET /users/mona%40example.com/orders', 'mona'],
  ['Call +971 50 123 4567 or 050 765 4321', '4'],
  ['Call 010 1234 5678 in Cairo', '5678'],
  ['sent to 966501234567, 96551112233 and 201012345678', '5'],
  [{ mobileNumber: '501234567', number: 971501234567 }, '501234567'],
  [{ _name: SECRET, _email: 'mona@example.com', _mobileNumberUnverified: '501232094' }],
  [{ mobileNumberUnverified: '501232094' }, '501232094'],
  [{ giftCardRequest: { giftCardNo: '42', pinCode: '482913' } }, '482913'],
  [{ pinCode: 4829 }, '4829'],
  [[['pinCode', '4829']], '4829'],
  ['refused {"giftCardRequest":{"giftCardNo":"42","pinCode":"482913"', '482913'],
  ['pinCode=4829', '4829'],
  [{ cart: { code: '0001', guid: SECRET } }],
  [{ profile: { firstName: SECRET, deliveryAddress: { line1: SECRET } } }],
])('removes the secret from %j', (value: unknown, secret = SECRET) => {
  expect(JSON.stringify(scrub(value))).not.toContain(secret);
});

it.each([
  ['GET /v2/zentoae/en/products/1234567 failed with status code: 401'],
  ['Is it in stock? 2 of 3 are, at AED 1,250.00 & free delivery'],
  ['Order 00123456 of 2024-11-05 10:30, 501234567 points, logo@2x.png'],
  ['Booked for 06-12-2025 10:30, and from 09-01-2026 08:00'],
  ['Trace 550e8400-e29b-41d4-a716-446655440000 took 1705832430123'],
  ['Basic information and shipping: standard, PIN code: 560001'],
  ['pinCode: 560001 in Mumbai'],
  ['https://shop.test/ae/en/p/blue-summer-dress-with-long-sleeves-2024-zento'],
  [{ name: 'Blue dress', code: '42', brand: { name: 'Zento' } }],
  [{ shipping: 'home', hotpot: 2, notPaid: 'x', isTokenized: true, pinCode: '560001', at: 1705832430123 }],
])('leaves %j readable', (value: unknown) => {
  expect(scrub(value)).toEqual(value);
});
