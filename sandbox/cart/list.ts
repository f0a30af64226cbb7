/*
 * Shows the open baskets as rows and changes them through buttons. A row's id is the cart's guid,
 * and each button looks the cart up again by it, so a basket ordered in the meantime is no longer
 * found. The first two buttons then do nothing, while sending home throws a refusal.
 */
import { find } from '../catalogue/catalogue';
import { areaIn } from '../delivery/areas';
import { chooseDelivery } from '../delivery/chooseDelivery';
import { daysFor } from '../delivery/slots';
import type { List } from '../panel/List';
import { findAccount, wholeMobileOf } from '../people/accounts';
import { Refusal } from '../Refusal';
import { openCarts } from './carts';
import { add } from './changes';

/** Baskets that can still be changed. The buttons are another phone of the same shopper. */
export const cartList: List = {
  key: 'carts',
  title: 'Baskets',
  rows: (world) =>
    openCarts(world).map(({ guid, code, owner, country, lines, delivery }) => ({
      id: guid,
      code,
      owner: owner ?? 'guest',
      country,
      lines: lines.length,
      delivery: delivery ? Object.keys(delivery)[0] : '',
    })),
  buttons: {
    'one more': (world, id) => {
      const cart = openCarts(world).find(({ guid }) => guid === id);
      const [line] = cart?.lines ?? [];
      // Stock and limits apply as in any other addition. If the first line has an inscription, the
      // piece goes to another line.
      if (cart && line) add(world, cart, { code: line.sku, quantity: 1 });
    },
    'limit a line': (world, id) => {
      const cart = openCarts(world).find(({ guid }) => guid === id);
      const [line] = cart?.lines ?? [];
      if (cart && line) {
        line.complaint = 'sku.limit.exceeded';
        // This edit bypasses the functions that raise the version, so it does so itself.
        cart.version += 1;
      }
    },
    'send home': (world, id) => {
      const cart = openCarts(world).find(({ guid }) => guid === id);
      const account = findAccount(world, cart?.owner);
      const address = account?.addresses.find(({ isDefault }) => isDefault) ?? account?.addresses[0];
      if (!cart || !account || !address) throw new Refusal('no address');
      const recipient = {
        name: `${account.firstName} ${account.lastName}`,
        email: account.email,
        mobile: wholeMobileOf(account),
      };
      // Large items come on a chosen day.
      const isLarge = cart.lines.some(({ sku }) => find(sku)?.product.delivery.largeItem);
      const days = isLarge ? daysFor(world, areaIn(cart.country, address.area)) : [];
      // Skips express days, which would add a surcharge to the fleet's delivery. Without large
      // items there are no days and the slot stays undefined.
      const slot = days.find(({ isExpress }) => !isExpress)?.slots[0].id;
      chooseDelivery(world, cart, { mode: 'home', to: { address }, area: address.area, recipient, slot });
    },
  },
};
