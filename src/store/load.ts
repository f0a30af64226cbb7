import type { UnknownAction } from '@reduxjs/toolkit';
import { answerTo } from './answerTo';

/** Loads data into the store. Rejects after a failure, except when the data doesn't exist. */
export async function load(action: UnknownAction): Promise<void> {
  const { status, isMissing, message } = await answerTo((callback) => ({ ...action, payload: { callback } }));
  if (!status && !isMissing) throw new Error(message);
}
