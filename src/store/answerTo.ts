import type { UnknownAction } from '@reduxjs/toolkit';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { I18nService } from '@/i18n/I18nService';
import type { RequestResult } from './request';
import { StoreProviderService } from './StoreProviderService';

/** Dispatches an action and resolves with the argument of its callback. */
export const answerTo = <Answer = RequestResult>(
  action: (callback: (answer: Answer) => void) => UnknownAction,
): Promise<Answer> =>
  new Promise((resolve) => {
    StoreProviderService.getStore().dispatch(action(resolve));
  });

/** Same, for requests that have to succeed: a failure rejects with a text for the shopper. */
export async function successOf(
  action: Parameters<typeof answerTo<RequestResult & Record<string, unknown>>>[0],
): Promise<RequestResult & Record<string, unknown>> {
  const result = await answerTo(action);
  if (result.status) return result;
  throw new ErrorForShopper(result.message || I18nService.t('common:genericError'));
}
