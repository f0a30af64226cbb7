import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { toCartLines } from '@/features/cart/broadleaf/cartEntries';
import { Cart } from '@/features/cart/models/Cart.broadleaf';
import type { CartLine } from '@/features/cart/models/CartLine';
import { ShippingMethodNames } from '@/features/cart/models/shippingBands';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { I18nService } from '@/i18n/I18nService';
import { copyWith } from '@/models/model';
import { renderScreen, startStore } from '@/testing/render';
import { DeliveryCharges } from './DeliveryCharges';
import type { DeliveryTerms } from './DeliveryTerms';
import { FreeDelivery } from './FreeDelivery';
import { useDeliveryTerms } from './useDeliveryTerms';

const parcels = { isForLargeItems: false, threshold: 15, missingAmount: 3, charge: 1 };
const largeItems = { isForLargeItems: true, threshold: 160, missingAmount: 60, charge: 8 };
const paidBy = (tier: string, terms: DeliveryTerms): DeliveryTerms => ({ ...terms, missingAmount: 0, tier });

const armchairItem = {
  id: '1',
  sku: 'a',
  productId: 'a',
  name: '',
  quantity: 1,
  internalAttributes: { conceptDelivery: true },
};
const armchair = toCartLines([armchairItem]);

test.each<[string, DeliveryTerms[], string[], lines?: CartLine[]]>([
  ['the amounts missing for parcels and large items', [parcels, largeItems], ['3 away', '60 away']],
  [
    'the threshold for parcels while more is missing',
    [{ ...parcels, missingAmount: 4 }],
    ['from AED\u00a015'],
  ],
  ['only the amount that a member’s tier does not cover', [paidBy('GOLD', parcels), largeItems], ['60 away']],
  ['that delivery is free for the highest tier', [paidBy('PLATINUM', parcels)], ['Platinum']],
  ['nothing to the highest tier with large items', [paidBy('PLATINUM', parcels)], [], armchair],
])('the note on free delivery shows %s', async (_, terms, notes, entries = []) => {
  await I18nService.init();
  vi.spyOn(CartSelector, 'getBasketData').mockReturnValue(copyWith(new Cart(), { entries }));
  await renderScreen(() => <FreeDelivery terms={terms} />, { store: startStore() });
  const text = screen.queryByTestId('freeDelivery')?.textContent ?? '';
  expect(text.match(/\d+ away|from \S+\s\d+|Platinum/g) ?? []).toEqual(notes);
});

test('the progress stays when the shop does not show the missing amounts', async () => {
  await I18nService.init();
  vi.spyOn(ConfigHelper, 'showRemainingAmountForFreeShipping').mockReturnValue(false);
  await renderScreen(() => <FreeDelivery terms={[parcels]} />, { store: startStore() });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.getByTestId('freeDelivery').textContent).not.toContain('away');
});

test('the charge below a threshold is named only where there is one', async () => {
  await I18nService.init();
  const alwaysFree = { ...parcels, threshold: 0, missingAmount: 0 };
  await renderScreen(() => <DeliveryCharges isOpen terms={[alwaysFree, largeItems]} onClose={() => {}} />, {
    store: startStore(),
  });
  expect(screen.getAllByText(/on orders below/).map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('160'),
  ]);
});

test.each([
  ['nothing', 'are delivered free, as for paid members', 0, true, 0],
  ['everything', 'have a charge', 8, true, 160],
  ['everything', 'have no price yet', 0, false, 160],
])(
  '%s is missing for free delivery of large items that %s',
  async (_, _why, amount, isPriced, missingAmount) => {
    const group = {
      type: 'CONCEPT_DELIVERY',
      totalFulfillmentPrice: { amount, currency: 'KWD' },
      ...(isPriced && { fulfillmentOption: { name: 'Concept Delivery Standard' } }),
    };
    const bands = [{ minimum: 0, fixedPricePerGroup: [{ amount: { amount: 8 } }] }, { minimum: 160 }];
    const cart = { id: '1', cartItems: [armchairItem], fulfillmentGroups: [group] };
    const store = startStore({
      cart: { cart, loaders: {}, error: {} },
      home: { shippingThreshold: [{ name: ShippingMethodNames.concept, bands }] },
    } as never);
    let terms: DeliveryTerms[] = [];
    await renderScreen(
      () => {
        terms = useDeliveryTerms();
        return null;
      },
      { store },
    );
    expect(terms).toMatchObject([{ isForLargeItems: true, missingAmount }]);
  },
);
