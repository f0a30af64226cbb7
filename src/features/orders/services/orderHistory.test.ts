import { beforeEach, expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { isHybris } from '@/root';
import { pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { cast, shoppers } from '@/testing/shoppers';
import { OrderRepository } from './OrderRepository';
import { readOrder } from './readOrder';

beforeEach(phone.begin);

test('the pages of a long history hold each order once, newest first', async () => {
  const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const { total } = await OrderRepository.getOrderHistory(0);
  const numbers: string[] = [];
  for (let page = 0; numbers.length < total && page < total; page += 1) {
    const { orders } = await OrderRepository.getOrderHistory(page);
    numbers.push(...orders.map((json) => readOrder(json).code));
  }
  expect(total).toBeGreaterThan(20);
  expect(numbers).toEqual((await pastOrders(email)).map(({ order }) => order.number));
});
