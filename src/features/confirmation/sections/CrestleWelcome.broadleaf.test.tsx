import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { readOrder } from '@/features/orders/services/readOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import type { Confirmation } from '../Confirmation';
import { CrestleWelcome, hasCrestle } from './CrestleWelcome';

test('whoever has just bought the paid membership has it at once', async () => {
  const { kuwaiti } = shoppers;
  await LocaleService.setLocale({ country: 'kw' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(kuwaiti.email, kuwaiti.password));
  const isMember = () => isCrestleMember(UserSelector.getUserProfile(phone.store.getState())?.crestleEndDate);
  expect(isMember()).toBe(false);
  accountOf(kuwaiti).groups = ['CRESTLE'];
  await renderScreen(CrestleWelcome, { store: phone.store });
  await waitFor(() => expect(isMember()).toBe(true));
});

const item = { id: '1', productId: ConfigHelper.getCrestleProductId(), quantity: 1 };
const giftCard = { ...item, productId: 'gift-card', internalAttributes: { inventoryType: 'VIRTUAL' } };

test.each([
  ['a cart', { cartItems: [item] }, true],
  ['an order', { orderItems: [item] }, true],
  ['a cart', { cartItems: [giftCard] }, false],
  ['an order', { orderItems: [giftCard] }, false],
])('%s of nothing but %j is a paid membership, and else a gift card: %s', (_, lines, isMembership) => {
  const order = readOrder({ ...lines, fulfillmentGroups: [{ type: 'VIRTUAL' }] });
  expect(hasCrestle({ order } as Confirmation)).toBe(isMembership);
  expect(order.isOfGiftCards).toBe(!isMembership);
  const [{ kind, message }] = shipmentsOfOrder(order);
  expect([kind, message]).toEqual(isMembership ? ['membership', ''] : ['virtual', 'On its way by email']);
});
