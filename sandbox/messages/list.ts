import type { List } from '../panel/List';
import { accountsOf, findAccount } from '../people/accounts';
import { inboxOf, sendToInbox } from './inbox';
import { messagesOf } from './messages';

export const messageList: List = {
  key: 'messages',
  title: 'Messages to shoppers',
  rows: (world) =>
    messagesOf(world)
      .map(({ at, to, text }, place) => ({ id: String(place + 1), at, to, text }))
      .reverse(),
};

export const inboxList: List = {
  key: 'inbox',
  title: 'Inboxes in the app',
  rows: (world) =>
    accountsOf(world).flatMap(({ id, email }) =>
      inboxOf(world, email).map((message) => ({ ...message, id: `${id}/${message.id}`, to: email })),
    ),
  form: {
    fields: { to: 'layla@shopper.example', title: '', text: '', link: '' },
    add(world, { to, title, text, link }) {
      const account = findAccount(world, to);
      if (!account) throw new Error(`Nobody has the address ${to}`);
      sendToInbox(world, account.email, { title, text, link });
    },
  },
};
