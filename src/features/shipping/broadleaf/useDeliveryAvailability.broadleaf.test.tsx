import { renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { toCartLines } from '@/features/cart/broadleaf/cartEntries';
import { shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { useDeliveryAvailability } from './useDeliveryAvailability';

const tomorrow = new Date(Date.now() + 24 * 3_600_000).toISOString().slice(0, 10);

test('a set with large parts needs a delivery day, like a large item', async () => {
  const set = {
    id: 'set',
    sku: 'bedroom',
    name: 'Bedroom',
    quantity: 1,
    internalAttributes: { productType: 'BUNDLE' },
    dependentCartItems: [{ internalAttributes: { inventoryType: 'CONCEPT_DELIVERY' } }],
  } as unknown as CartItem;
  expect(shipmentsOf(toCartLines([set])).map(({ kind }) => kind)).toEqual(['largeItems']);

  const slots = [{ id: '5', startTime: '09:00', endTime: '13:00' }];
  const days = [{ date: tomorrow, deliveryPriority: 'N', slots }];
  const deliverySlots = [{ deliverySlots: days }];
  vi.spyOn(CheckoutRepository, 'getDeliveryAvailability').mockResolvedValue({ deliverySlots });
  const cart = { id: 'c1', version: 1, cartItems: [set] };
  const { result } = renderHook(() => useDeliveryAvailability(cart, { areaCode: 'KWT01', zone: 'Z1' }));
  await waitFor(() => expect(result.current.days?.at(-1)?.day).toBe(tomorrow));
  expect(result.current.needsSlot).toBe(true);
});

test.each([
  ['although its answer was lost', 0],
  ['although the cart is read as before', 1],
])('a time that was booked is still offered, %s', async (_, bookedAt) => {
  const item = {
    id: 'sofa',
    sku: 'sofa',
    quantity: 1,
    internalAttributes: { inventoryType: 'CONCEPT_DELIVERY' },
  };
  const group = {
    type: 'CONCEPT_DELIVERY',
    address: { regionAreaCode: 'KWT01' },
    gdmsDeliveryDate: tomorrow,
    gdmsSlotStartTime: '09:00',
    gdmsSlotEndTime: '13:00',
  };
  vi.spyOn(CheckoutRepository, 'getDeliveryAvailability').mockResolvedValue({ deliverySlots: [] });
  const openCart = { id: 'c1', version: 1, cartItems: [item as unknown as CartItem] };
  const bookedCart = { ...openCart, version: 2, fulfillmentGroups: [group] };
  const [readCart, cart] = bookedAt ? [openCart, bookedCart] : [bookedCart, openCart];
  vi.spyOn(BLCartRepository, 'getCartById').mockResolvedValue(readCart);
  const { result } = renderHook(() => useDeliveryAvailability(cart, { areaCode: 'KWT01', zone: 'Z1' }));
  await waitFor(() => expect(result.current.days?.at(-1)?.slots).toMatchObject([{ startTime: '09:00' }]));
});
