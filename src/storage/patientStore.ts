import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { tryRepeatedly } from './tryRepeatedly';

/** Texts by name on the phone. */
interface Entries {
  read(name: string): Promise<string | null | undefined>;
  /** An empty text removes the entry. */
  write(name: string, text: string): Promise<void>;
}

interface Change {
  text: string;
  isRefused?: boolean;
}

/**
 * A store whose first failure isn't final, because a phone may refuse something and do it a moment later. What it still
 * can't store, as on a full disk, is kept until the app ends, and tried again with each further change.
 */
export function patientStore({ read, write }: Entries) {
  /** Changes that aren't on the phone yet. */
  const changes = new Map<string, Change>();
  const enqueue = changeQueue();

  async function store(name: string, change: Change): Promise<void> {
    const step = () => write(name, change.text);
    // Only the first change waits for a full disk.
    const isFull = [...changes.values()].some(({ isRefused }) => isRefused);
    try {
      await (isFull ? step() : tryRepeatedly(step));
      if (changes.get(name) === change) changes.delete(name);
    } catch (error) {
      if (!change.isRefused) Logger.warn(`The phone can't store ${name}`, error);
      change.isRefused = true;
    }
  }
  const storeAll = () => Promise.all([...changes].map(([name, change]) => store(name, change)));

  return {
    /** Null also for an entry that the phone can't read. */
    async get(name: string): Promise<string | null> {
      try {
        return (changes.get(name)?.text ?? (await tryRepeatedly(() => read(name)))) || null;
      } catch (error) {
        Logger.warn(`The phone can't read ${name}`, error);
        return null;
      }
    },
    /** An empty text removes the entry. Tells whether the phone has stored the change, which holds in this run anyway. */
    async set(name: string, text: string): Promise<boolean> {
      const change = { text };
      changes.set(name, change);
      await enqueue(storeAll);
      return changes.get(name) !== change;
    },
    forgetChanges: (): void => changes.clear(),
  };
}
