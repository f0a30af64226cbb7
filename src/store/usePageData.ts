import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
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
  const isMissing = data === undefined;
  const progress = {
    error: isMissing && error ? messageOf(error) || I18nService.t('common:genericError') : '',
    loading: isMissing && isLoading,
    onErrorPress: reload,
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
