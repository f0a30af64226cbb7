import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { findOpenLines, type ReturnMode } from '@/features/orders/returns/openLines';
import { readOrder } from '@/features/orders/services/readOrder';
import { pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { shoppers } from '@/testing/shoppers';
import { ChoiceRow } from './ChoiceRow';

test.each<[ReturnMode, number]>([
  ['cancel', 1],
  ['return', 0],
])(
  'a pre-order shows its day when it can be cancelled, not when it can be returned: %s',
  async (mode, days) => {
    const { email } = shoppers.kuwaiti;
    await phone.begin();
    const serverOrder = heldOrder(email, { preOrder: 1 });
    if (mode === 'return') serverOrder.move('delivered');
    const { json } = (await pastOrders(email)).find(({ order }) => order.number === serverOrder.number)!;
    const [line] = findOpenLines(readOrder(json), mode);
    await renderScreen(() => (
      <ChoiceRow line={line} isChecked={false} onToggle={() => {}} onChange={() => {}} />
    ));
    expect(screen.queryAllByTestId('txtPreOrder')).toHaveLength(days);
    // Two sizes of a product must not sound the same.
    const { color, size } = line.entry.chosenVariant;
    const name = screen.getByRole('checkbox').getAttribute('aria-label');
    for (const fact of [line.entry.productName, color, size]) expect(name).toContain(fact);
  },
);
