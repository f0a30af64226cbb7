import { askPhone } from './browser/askPhone';

const played: Partial<Record<string, boolean>> = { yes: true, no: false };

/** Shows the browser's own question whether messages may come, unless the sandbox panel answers it. */
export async function askForPush(): Promise<boolean> {
  return played[await askPhone('push')] ?? (await globalThis.Notification?.requestPermission()) === 'granted';
}

export async function canAskForPush(): Promise<boolean> {
  return (await askPhone('push')) in played || globalThis.Notification?.permission === 'default';
}

/** Browsers ask without. */
export const wantsReasonForPush = async (): Promise<boolean> => false;
