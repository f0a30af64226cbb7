import { providedLater } from '@/utils/providedLater';
import { changeCart } from './changeCart';

/** Takes out the lines that the basket page has promised to remove. The page fills it while it holds any back. */
export const waitingRemovals = providedLater<() => Promise<unknown>>();

type Add<Answer> = Omit<Parameters<typeof changeCart<Answer>>[0], 'unknownReason'>;

/** Every add goes through here: a line that is about to leave the cart must not take the new piece along. */
export async function addInTurn<Answer>(add: Add<Answer>): Promise<Answer> {
  await waitingRemovals.current()?.();
  return changeCart({ ...add, unknownReason: 'discovery:failedToAddCart' });
}
