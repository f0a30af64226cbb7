import { queueCartStep } from './changeCart';

/** Resolves once all changes of the cart so far have ended, successful or not. */
export const waitForCartChanges = (): Promise<void> => queueCartStep(async () => {}).catch(() => {});
