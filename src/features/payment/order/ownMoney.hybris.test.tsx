import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ordersAwaitingOutcome } from '@/features/cart/services/ordersAwaitingOutcome';
import { OrderConfirmationScreen } from '@/features/confirmation/screens/OrderConfirmationScreen';
import { cashOrder, giftCardsOf } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { priceText } from '@/utils/priceText';
import { PlaceOrderService } from './PlaceOrderService';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { sentOrders } from './sentOrders';

const Stack = createNativeStackNavigator<{ orderConfirmation: undefined }>();
const basketStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="orderConfirmation" component={OrderConfirmationScreen} />
  </Stack.Navigator>
);

const send = (request: PlaceOrderRequest) => sentOrders.send(request, {});

async function findAtStart(request: PlaceOrderRequest): Promise<void> {
  await ordersAwaitingOutcome.add(request);
  await PlaceOrderService.place(request, {});
  ordersAwaitingOutcome.reload();
  await sentOrders.pollStoredOrders();
}

test.each([
  ['is sent', 'its full cost', send],
  ['is found at the next start', 'its full cost', findAtStart],
  ['was stored by an earlier version', 'no total', findAtStart],
])(
  'the confirmation of an order that %s and doesn’t name its gift card shows %s, and the cash to pay',
  async (_, shownTotal, announce) => {
    const { total: cost, ...request } = await cashOrder();
    const { country, email } = shoppers.gold;
    const [{ number, left }] = giftCardsOf(country);
    phone.storedCart(email).tenders.unshift({ kind: 'giftCard', giftCard: number });
    phone.switchTo('agreedNames', 'on');
    await renderScreen(() => null, { store: phone.store, others: { basketStack } });
    const isStated = shownTotal !== 'no total';
    await act(() => announce({ ...request, total: cost - left, ...(isStated && { ownMoney: left }) }));
    const payments = await screen.findByTestId('orderPayments');
    expect(payments.textContent).toContain(priceText(cost - left));
    const total = screen.queryByTestId('txtTotal')?.textContent;
    expect(total).toEqual(isStated ? expect.stringContaining(priceText(cost)) : undefined);
  },
);
