import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { messageOf } from '@/api/shownError';
import { I18nService } from '@/i18n/I18nService';
import { latestOnly } from '@/utils/latestOnly';

/**
 * Data of a single page, loaded each time the page comes forward and dropped when it closes. An answer that comes after
 * a newer one is dropped, and all of them with another `load`: a link may have turned the page to another subject.
 */
export function usePageData<Data>(load: () => Promise<Data>) {
  const [loadedPage, setLoadedPage] = useState<{ load: unknown; data: Data }>();
  const data = loadedPage?.load === load ? loadedPage.data : undefined;
  const [error, setError] = useState('');
  const [begin] = useState(latestOnly);
  const reload = useCallback(async () => {
    const isCurrent = begin();
    setError('');
    try {
      const response = await load();
      if (isCurrent()) setLoadedPage({ load, data: response });
    } catch (failure) {
      if (isCurrent()) setError(messageOf(failure) || I18nService.t('common:genericError'));
    }
  }, [load, begin]);
  useFocusEffect(
    useCallback(() => {
      reload();
    }, [reload]),
  );
  /** Shows what the page itself has saved. Responses that are still to come may be older, and are ignored. */
  const keep = (savedData: Data) => {
    begin();
    setLoadedPage({ load, data: savedData });
  };
  return { data, error: data ? '' : error, isLoading: !data && !error, reload, keep };
}
