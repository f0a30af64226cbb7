import type { UnknownAction } from '@reduxjs/toolkit';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { I18nService } from '@/i18n/I18nService';
import { dispatch } from './dispatch';
import type { RequestResult } from './request';

/** Dispatches an action and resolves with the argument of its callback. */
export const dispatchAndWait = <Result = RequestResult>(
  action: (callback: (result: Result) => void) => UnknownAction,
): Promise<Result> =>
  new Promise((resolve) => {
    dispatch(action(resolve));
  });

/** Same, for requests that have to succeed: a failure rejects with a text for the shopper. */
export async function dispatchOrThrow(
  action: Parameters<typeof dispatchAndWait<RequestResult & Record<string, unknown>>>[0],
): Promise<RequestResult & Record<string, unknown>> {
  const result = await dispatchAndWait(action);
  if (result.status) return result;
  throw new ErrorForShopper(result.message || I18nService.t('common:genericError'));
}
