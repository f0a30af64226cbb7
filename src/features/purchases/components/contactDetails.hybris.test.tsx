import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { renderScreen } from '@/testing/render';
import { ContactDetails } from './ContactDetails';

test.each([
  ['971501286715', '+971 501286715'],
  ['966512345678', '+966 512345678'],
  ['0512345678', '+966 512345678'],
])('in Saudi Arabia the sender’s number %s is shown as %s', async (cellphone, shownNumber) => {
  await LocaleService.setLocale({ country: 'sa' });
  const deliveryAddress = { firstName: 'Samer', email: 'samer@shopper.example', cellphone };
  const order = readModel(Order, { deliveryAddress });
  await renderScreen(() => <ContactDetails order={order} />);
  const details = screen
    .getByTestId('contactDetails')
    .textContent?.replace(/[\u202a-\u202e\u2066-\u2069]/g, '');
  expect(details).toContain(shownNumber);
  expect(details).toContain(deliveryAddress.email);
});
