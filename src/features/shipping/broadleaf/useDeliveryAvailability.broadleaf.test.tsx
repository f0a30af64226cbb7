import { renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { toCartLines } from '@/features/cart/broadleaf/cartEntries';
import { shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { useDeliveryAvailability } from './useDeliveryAvailability';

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
  const days = [{ date: '2027-01-02', deliveryPriority: 'N', slots }];
  const deliverySlots = [{ deliverySlots: days }];
  vi.spyOn(CheckoutRepository, 'getDeliveryAvailability').mockResolvedValue({ deliverySlots });
  const cart = { id: 'c1', version: 1, cartItems: [set] };
  const { result } = renderHook(() => useDeliveryAvailability(cart, { areaCode: 'KWT01', zone: 'Z1' }));
  await waitFor(() => expect(result.current.days?.at(-1)?.day).toBe('2027-01-02'));
  expect(result.current.needsSlot).toBe(true);
});
