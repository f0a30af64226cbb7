import type { List } from '../panel/List';
import { type World, worldState } from '../world';

interface Line {
  from: 'shopper' | 'care';
  text: string;
}

export interface Chat {
  id: string;
  at: number;
  name: string;
  email: string;
  /** The subjects that the app names. */
  tags: string;
  /** What the app tells of a shopper who asks about an order. */
  facts: string;
  lines: Line[];
}

const chatsOf = worldState('chats', (): Chat[] => []);

export function beginChat(world: World, visitor: Pick<Chat, 'name' | 'email' | 'tags' | 'facts'>): Chat {
  const chats = chatsOf(world);
  const chat: Chat = { id: `C${chats.length + 1}`, at: Date.now(), ...visitor, lines: [] };
  chats.push(chat);
  return chat;
}

export const findChat = (world: World, id: string): Chat | undefined =>
  chatsOf(world).find((chat) => chat.id === id);

export const chatList: List = {
  key: 'chats',
  title: 'Talks with customer care',
  rows: (world) =>
    chatsOf(world)
      .map(({ lines, ...chat }) => ({ ...chat, last: lines.at(-1)?.text ?? '' }))
      .reverse(),
  form: {
    fields: { chat: 'C1', text: '' },
    add(world, { chat, text }) {
      const openChat = findChat(world, chat);
      if (!openChat || !text) throw new Error('There is no such talk, or no text');
      openChat.lines.push({ from: 'care', text });
    },
  },
};
