import { ConfigManager } from '@/api/configuration/ConfigManager';
import { LocaleService } from '@/i18n/LocaleService';
import { Logger } from '@/utils/Logger';
import { startDeveloperOptions } from './developer/developerOptions';

export const logFailure = (error: unknown): void => Logger.error('The start was incomplete', error);

async function loadSettings(): Promise<void> {
  await Promise.all([LocaleService.load().catch(logFailure), startDeveloperOptions().catch(logFailure)]);
  ConfigManager.load().catch((error) => Logger.warn('The configuration could not be loaded', error));
}

/**
 * Reads the stored settings, then asks for the configuration. It begins with the import, so that the answers come
 * while the other code is still being evaluated.
 */
export const settingsRead: Promise<void> = loadSettings();
