import type { List } from '../panel/List';
import { messagesOf } from './messages';

export const messageList: List = {
  key: 'messages',
  title: 'Messages to shoppers',
  rows: (world) =>
    messagesOf(world)
      .map(({ at, to, text }, place) => ({ id: String(place + 1), at, to, text }))
      .reverse(),
};
