import type { UnknownAction } from '@reduxjs/toolkit';
import { answerTo } from './answerTo';

/** Brings data into the store, and fails when none comes. */
export async function load(action: UnknownAction): Promise<void> {
  const { status, isMissing, message } = await answerTo((callback) => ({ ...action, payload: { callback } }));
  if (!status && !isMissing) throw new Error(message);
}
