import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { cardGateway } from './cardGateway';

beforeAll(() => I18nService.init());

const CARD = {
  number: '5105105105105100',
  holder: 'S. Habib',
  month: '12',
  year: '31',
  cvv: '120',
  isKept: false,
};

test.each([
  ['visa', 'Nordan Bank', 'visa'],
  ['visa', 'omannet', 'omannet'],
])('a card of type %s from %s shows the logo of %s', (code, cardProviderName, network) => {
  const paymentInfo = { id: '7', cardType: { code }, cardProviderName };
  expect(cardGateway.readTokenisedCard({ cart: { paymentInfo } }, CARD).card.network).toBe(network);
});

test.each([
  ['numbers in place of texts', { cart: { paymentInfo: { id: 7, expiryMonth: 5, expiryYear: 2031 } } }],
  ['its id beside the cart', { id: '7', cart: { paymentInfo: { expiryMonth: '5', expiryYear: '2031' } } }],
  ['all its fields beside the cart', { id: '7', expiryMonth: '5', expiryYear: '2031', cart: {} }],
])('a card that the gateway returns is read with %s', (_, answer) => {
  const validated = { ...answer, cartValidationResponse: { globalErrors: [] } };
  expect(cardGateway.readTokenisedCard(validated, CARD).card).toMatchObject({
    id: '7',
    month: '5',
    year: '2031',
  });
  expect(() =>
    cardGateway.readTokenisedCard(
      { ...answer, cartValidationResponse: { globalErrors: { statusCode: 'x' } } },
      CARD,
    ),
  ).toThrow();
  expect(() => cardGateway.readTokenisedCard(undefined, CARD)).toThrow('couldn’t check this card');
});
