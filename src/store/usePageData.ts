import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { isMissing } from '@/api/isMissing';
import { messageOf } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import { useRequest } from './useRequest';

/** Data of a page, or the error to show in its place. It is loaded again each time the page comes forward. */
export function usePageData<Data>(load: (key: string) => Promise<Data>, key?: string) {
  const { data, error, isLoading, reload, setData } = useRequest(load, key);
  useFocusEffect(
    useCallback(() => {
      reload();
    }, [reload]),
  );
  const isEmpty = data === undefined;
  const progress = {
    error: isEmpty && error ? messageOf(error) || I18nService.t('common:genericError') : '',
    loading: isEmpty && isLoading,
    // What doesn't exist any more offers no second try.
    onErrorPress: isMissing(error) ? undefined : reload,
  };
  return {
    data,
    /** For the page's `StateAwareComponent`. */
    progress,
    error: progress.error,
    isLoading: progress.loading,
    reload,
    setData,
  };
}
