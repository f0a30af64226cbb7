import { Logger } from './Logger';

type Listener<Message> = (message: Message) => void | Promise<void>;

const MAX_WAITING = 100;

/**
 * Lets a feature listen to this layer, which can't import it. Earlier messages wait for the first listener, and
 * failing listeners don't affect others.
 */
export function channel<Message>(name: string) {
  const listeners = new Set<Listener<Message>>();
  let waitingMessages: Message[] = [];

  const notify = async (listener: Listener<Message>, message: Message): Promise<void> => {
    try {
      await listener(message);
    } catch (error) {
      Logger.warn(`A listener to ${name} failed`, error);
    }
  };

  return {
    /** Resolves when every listener is done. Most senders do not wait. */
    async send(message: Message): Promise<void> {
      if (listeners.size === 0) waitingMessages = [...waitingMessages, message].slice(-MAX_WAITING);
      await Promise.all([...listeners].map((listener) => notify(listener, message)));
    },
    /** Returns the function to stop listening. */
    listen(listener: Listener<Message>): () => void {
      listeners.add(listener);
      for (const message of waitingMessages) notify(listener, message);
      waitingMessages = [];
      return () => listeners.delete(listener);
    },
  };
}
