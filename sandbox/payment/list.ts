import { findOrder, placedHere } from '../orders/orders';
import type { List } from '../panel/List';
import { accountsOf } from '../people/accounts';
import type { World } from '../world';
import { type Card, cardsOf } from './cards';
import { giftCardsIn } from './giftCards';

const allCards = (world: World): [owner: string, card: Card][] =>
  accountsOf(world).flatMap(({ email }) =>
    cardsOf(world, email).map((card): [string, Card] => [email, card]),
  );

const change = (world: World, id: string, values: Partial<Card>): void => {
  const entry = allCards(world).find(([, { token }]) => token === id);
  if (entry) Object.assign(entry[1], values);
};

export const cardList: List = {
  key: 'cards',
  title: 'Saved cards',
  rows: (world) =>
    allCards(world).map(([owner, { token, bin, lastDigits, network, expires, isBlocked }]) => ({
      id: token,
      owner,
      card: `${network} ${bin}…${lastDigits}`,
      expires: expires.toISOString().slice(0, 7),
      state: isBlocked ? 'blocked' : 'good',
    })),
  buttons: {
    block: (world, id) => change(world, id, { isBlocked: true }),
    expire: (world, id) => change(world, id, { expires: new Date(Date.now() - 1) }),
  },
};

export const giftCardList: List = {
  key: 'giftCards',
  title: 'Gift cards',
  rows: (world) => giftCardsIn(world).map(({ wrongPins: _, ...card }) => ({ id: card.number, ...card })),
  buttons: {
    spend: (world, id) => {
      const card = giftCardsIn(world).find(({ number }) => number === id);
      if (card) card.left = 0;
    },
  },
};

/** Payments of the orders placed here. */
export const paymentList: List = {
  key: 'payments',
  title: 'Payments',
  rows: (world) =>
    placedHere(world).flatMap(({ number, payments }) =>
      payments.map(({ kind, amount, state, plan = '' }, at) => ({
        id: `${number}/${at + 1}`,
        order: number,
        kind,
        amount,
        state,
        plan,
        buttons: state === 'on hold' ? ['accept'] : [],
      })),
    ),
  buttons: {
    accept: (world, id) => {
      const [number, at] = id.split('/');
      const order = findOrder(world, number);
      if (order) order.payments[Number(at) - 1].state = 'paid';
    },
  },
};
