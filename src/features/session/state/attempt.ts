import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** Runs a step whose failure stops nothing. Tells whether it succeeded. */
export async function attempt(name: string, step: () => unknown): Promise<boolean> {
  try {
    await step();
    return true;
  } catch (error) {
    Logger.warn(`${name} failed`, messageOf(error));
    return false;
  }
}
