import { Logger } from './Logger';

type Listener<Message> = (message: Message) => void | Promise<void>;

const KEPT = 100;

/**
 * Lets a feature listen to this layer, which can't import it. Earlier messages wait for the first listener, and
 * failing listeners don't affect others.
 */
export function channel<Message>(name: string) {
  const listeners = new Set<Listener<Message>>();
  let kept: Message[] = [];

  const tell = async (listener: Listener<Message>, message: Message): Promise<void> => {
    try {
      await listener(message);
    } catch (error) {
      Logger.warn(`A listener to ${name} failed`, error);
    }
  };

  return {
    /** Resolves when every listener is done. Most senders do not wait. */
    async send(message: Message): Promise<void> {
      if (listeners.size === 0) kept = [...kept, message].slice(-KEPT);
      await Promise.all([...listeners].map((listener) => tell(listener, message)));
    },
    /** Returns the function to stop listening. */
    listen(listener: Listener<Message>): () => void {
      listeners.add(listener);
      for (const message of kept) tell(listener, message);
      kept = [];
      return () => listeners.delete(listener);
    },
  };
}
