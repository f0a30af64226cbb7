import type { UnknownAction } from '@reduxjs/toolkit';
import { I18nService } from '@/i18n/I18nService';
import type { RequestCallback, RequestResult } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Dispatches a request and waits for its callback. What failed rejects with words for the shopper. */
export const told = (
  action: (onCallback: RequestCallback) => UnknownAction,
): Promise<RequestResult & Record<string, unknown>> =>
  new Promise((resolve, reject) => {
    const onCallback: RequestCallback = (result) => {
      if (result.status) resolve(result);
      else reject(new Error(result.message || I18nService.t('common:genericError')));
    };
    StoreProviderService.getStore().dispatch(action(onCallback));
  });
