import { Refusal } from '../../../Refusal';
import { inSecondForm } from '../../../secondForms';
import type { World } from '../../../world';

/** Does something, and tells in the answer itself whether it was allowed. */
export function outcomeRecord(world: World, act: () => void) {
  const tell = (isDone: boolean) => ({
    status: inSecondForm(world) ? isDone : isDone ? 'SUCCESS' : 'FAILURE',
  });
  try {
    act();
    return tell(true);
  } catch (error) {
    if (error instanceof Refusal) return tell(false);
    throw error;
  }
}
