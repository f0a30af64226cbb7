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
    fields: { to: 'layla@shopper.example', kit: 'MoEngage', title: '', text: '', link: '' },
    add(world, { to, kit, title, text, link }) {
      const account = findAccount(world, to);
      if (!account) throw new Error(`Nobody has the address ${to}`);
      if (kit !== 'MoEngage' && kit !== 'Engagement') throw new Error(`There is no kit ${kit}`);
      sendToInbox(world, account.email, { kit, title, text, link });
    },
  },
};

/** Messages for every phone that allows them, such as advertisements. */
export const pushList: List = {
  key: 'push',
  title: 'Messages that pop up on the phone',
  rows: () => [],
  form: {
    fields: {
      title: 'New in',
      text: 'The new season has arrived',
      url: '/ae/en/department/women',
      campaign: '',
    },
    add: (world, { title, text, url, campaign }) => world.bring({ kind: 'push', title, text, url, campaign }),
  },
};

/** Messages inside the app, which need no permission. */
export const inAppList: List = {
  key: 'inApp',
  title: 'Messages that pop up in the app',
  rows: () => [],
  form: {
    fields: {
      title: 'Only today',
      text: 'See the offers',
      url: '/ae/en/offers?utm_source=app&utm_medium=message&utm_campaign=today',
    },
    add: (world, { title, text, url }) => world.bring({ kind: 'inApp', title, text, url }),
  },
};
