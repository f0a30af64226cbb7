import { I18nService } from '@/i18n/I18nService';
import { isUnanswered } from './isUnanswered';

/** The failure of a change that must not be made twice: without an answer the shopper is asked to look first. */
export const doubtful = (error: unknown): unknown =>
  isUnanswered(error) ? new Error(I18nService.t('common:mayHaveWorked')) : error;
