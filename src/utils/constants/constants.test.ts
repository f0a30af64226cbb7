import { expect, it } from 'vitest';
import AppConstants, { GAEvents } from '@/utils/AppConstants';

it('tells the members of a table apart, save those that mean the same', () => {
  const tables = Object.entries(AppConstants).filter(([, table]) => typeof table === 'object');
  const alike = tables.flatMap(([table, members]) => {
    const values = Object.values(members);
    return Object.keys(members)
      .filter((_, index) => values.indexOf(values[index]) !== index)
      .map((name) => `${table}.${name}`);
  });
  expect(alike.sort()).toEqual(['GAActions.addToBasket', 'GALabel.signUp']);
});

it('sends GA4 only event names that it keeps', () => {
  const sentToGA4 = [
    GAEvents.basketFillerImpression,
    GAEvents.Delivery_NPS_Notification_clicked,
    GAEvents.getDirections,
    GAEvents.international_shipping,
    GAEvents.ViewInStore,
  ];
  expect(sentToGA4.filter((name) => !/^[a-z]\w{0,39}$/i.test(name))).toEqual([]);
});
