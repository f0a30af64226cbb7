import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { tryRepeatedly } from './tryRepeatedly';

/** Texts by name on the phone. */
interface Entries {
  read(name: string): Promise<string | null | undefined>;
  /** An empty text removes the entry. */
  write(name: string, text: string): Promise<void>;
}

/**
 * A store whose first failure isn't final, because a phone may refuse something and do it a moment later. What it still
 * can't store, as on a full disk, is kept until the app ends, and tried again with each further change.
 */
export function patientStore({ read, write }: Entries) {
  /** Changes that aren't on the phone yet. */
  const changes = new Map<string, string>();
  const enqueue = changeQueue();
  /** Names of changes that a full disk has refused. */
  const refusedNames = new Set<string>();

  async function store([name, text]: [string, string]): Promise<void> {
    const step = () => write(name, text);
    try {
      // Only the first change waits for a full disk.
      await (refusedNames.size > 0 ? step() : tryRepeatedly(step));
      if (changes.get(name) === text) changes.delete(name);
      refusedNames.delete(name);
    } catch (error) {
      if (!refusedNames.has(name)) Logger.warn(`The phone can't store ${name}`, error);
      refusedNames.add(name);
    }
  }
  const storeAll = () => Promise.all([...changes].map(store));

  return {
    /** Null also for an entry that the phone can't read. */
    async get(name: string): Promise<string | null> {
      try {
        return (changes.get(name) ?? (await tryRepeatedly(() => read(name)))) || null;
      } catch (error) {
        Logger.warn(`The phone can't read ${name}`, error);
        return null;
      }
    },
    /** An empty text removes the entry. Tells whether the phone has stored the change, which holds in this run anyway. */
    async set(name: string, text: string): Promise<boolean> {
      changes.set(name, text);
      await enqueue(storeAll);
      return changes.get(name) !== text;
    },
    forgetChanges(): void {
      changes.clear();
      refusedNames.clear();
    },
  };
}
