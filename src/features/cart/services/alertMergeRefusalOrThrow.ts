import { isFinalRefusal } from '@/api/classifyFailure';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';

/** Handles a failed merge: tells the shopper when it can never succeed, else throws the error for another try. */
export function alertMergeRefusalOrThrow(error: unknown): void {
  if (!isFinalRefusal(error)) throw error;
  AlertHelper.error({ message: I18nService.t('checkOut:guestCartRefused') });
}
