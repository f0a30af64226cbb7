import { expect, test } from 'vitest';
import { waitForKitEvents } from '@/testing/kits';
import { type BasketRail, railEvents } from './railEvents';

const choice = { colour: 'Fuchsia', size: 'M' };

test.each<[rail: BasketRail, choice: typeof choice | undefined, reports: string[]]>([
  ['freeShipping', undefined, ['add_to_cart_free_shipping_rail 7']],
  ['freeShipping', choice, ['free_shipping_popup 7']],
  [
    'foreign',
    choice,
    ['color_clicked Fuchsia', 'size_clicked M', 'add_to_cart_international_shipping_rail 7'],
  ],
  ['like', choice, ['you_may_also_like_rail 7']],
])('adding from the rail %s with the choice %j reports %j', async (rail, chosen, reports) => {
  railEvents.trackAdd(rail, '7', chosen);
  const events = (await waitForKitEvents('TagManager')) as [{ eventAction: string; eventLabel: string }][];
  const sentReports = events.flatMap(([{ eventAction, eventLabel }]) =>
    eventAction ? `${eventAction} ${eventLabel}` : [],
  );
  expect(sentReports).toEqual(reports);
});
