import { I18nService } from '@/i18n/I18nService';
import { isUnanswered } from './classifyFailure';
import { ErrorForShopper } from './ErrorForShopper';

/**
 * The error to show after a change that must not be made twice: without a response it asks the shopper to look first
 * whether the change was made.
 */
export const errorAfterChange = (error: unknown): unknown =>
  isUnanswered(error) ? new ErrorForShopper(I18nService.t('common:mayHaveWorked')) : error;
