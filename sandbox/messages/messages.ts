import { keep, type World, worldState } from '../world';

/** A text message or an e-mail that the shop has sent. */
export interface Message {
  at: number;
  /** A whole mobile number or an e-mail address. */
  to: string;
  text: string;
}

/** All messages that shoppers got in one world, for the panel and for journeys. */
export const messagesOf = worldState('messages', (): Message[] => []);

export const sendMessage = (world: World, to: string, text: string): void =>
  keep(messagesOf(world), { at: Date.now(), to, text });
