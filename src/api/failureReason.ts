import { I18nService } from '@/i18n/I18nService';
import { isOffline } from './isOffline';

/** Why a page could not be loaded: the shopper's connection failed, or we did. */
export const failureReason = (): string =>
  I18nService.t(isOffline() ? 'common:offlineRetry' : 'common:serverFailed');
