import { reportFailure } from './reportFailure';

const known = new WeakSet<object>();

/** Reports a failure once, by the name of the call that failed. */
export async function reportFailureOf<Answer>(name: string, call: () => Promise<Answer>): Promise<Answer> {
  try {
    return await call();
  } catch (error) {
    if (error instanceof Error && !known.has(error)) {
      known.add(error);
      reportFailure(error, name);
    }
    throw error;
  }
}
