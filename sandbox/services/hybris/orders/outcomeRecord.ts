import { Refusal } from '../../../Refusal';
import { inSecondForm } from '../../../secondForms';
import type { World } from '../../../world';

/** Runs an action, and says in the answer itself whether it was refused. */
export function outcomeRecord(world: World, act: () => void) {
  const statusRecord = (isDone: boolean) => ({
    status: inSecondForm(world) ? isDone : isDone ? 'SUCCESS' : 'FAILURE',
  });
  try {
    act();
    return statusRecord(true);
  } catch (error) {
    if (error instanceof Refusal) return statusRecord(false);
    throw error;
  }
}
