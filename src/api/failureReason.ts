import { I18nService } from '@/i18n/I18nService';
import { isOffline } from './isOffline';

/** The reason why a page could not be loaded: the shopper's connection, or a failure of the shop. */
export const failureReason = (): string =>
  I18nService.t(isOffline() ? 'common:offlineRetry' : 'common:serverFailed');
