import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { Consignment } from '@/features/orders/models/Consignment';
import { Order } from '@/features/orders/models/Order';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { renderScreen } from '@/testing/render';
import { Parcels } from './Parcels';

test('a press on "View all" opens its own parcel in Hybris, and all parcels in Broadleaf', async () => {
  const shipments = ['A', 'B'].map((code) => ({
    key: code,
    kind: 'ordinary' as const,
    title: '',
    entries: [1, 2, 3].map((place) => readModel(CartLine, { product: { code: `${code}${place}` } })),
    consignment: readModel(Consignment, { code }),
  }));
  await renderScreen(() => <Parcels order={readModel(Order, {})} shipments={shipments} />);
  expect(screen.getAllByTestId(/^orderItem_/)).toHaveLength(4);
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnViewAll')[1]));
  expect(screen.getAllByTestId(/^orderItem_/)).toHaveLength(isHybris ? 5 : 6);
});
