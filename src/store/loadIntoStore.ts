import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatchAndWait } from './dispatchAndWait';

/** Loads data into the store. Rejects after a failure, except when the data doesn't exist. */
export async function loadIntoStore(action: UnknownAction): Promise<void> {
  const { status, isMissing, message } = await dispatchAndWait((callback) => ({
    ...action,
    payload: { callback },
  }));
  if (!status && !isMissing) throw new Error(message);
}
