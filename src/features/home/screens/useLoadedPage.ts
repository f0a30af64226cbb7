import { useCallback, useEffect, useRef, useState } from 'react';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';

interface Loaded<Content> {
  content?: Content;
  loading: boolean;
  error: string;
}

/** What one screen shows, loaded once and again whenever it is asked for. Answers after it has closed are dropped. */
export function useLoadedPage<Content>(load: () => Promise<Content>, key: string) {
  const [state, setState] = useState<Loaded<Content>>({ loading: true, error: '' });
  const latest = useRef(load);
  latest.current = load;
  const [begin] = useState(latestOnly);

  const reload = useCallback(async () => {
    const isCurrent = begin();
    setState(({ content }) => ({ content, loading: true, error: '' }));
    try {
      const content = await latest.current();
      if (isCurrent()) setState({ content, loading: false, error: '' });
    } catch (error) {
      Logger.warn('A content page was not loaded', error);
      if (isCurrent()) setState({ loading: false, error: I18nService.t('common:pageFailed') });
    }
  }, [begin]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another page.
  useEffect(() => {
    reload();
    return () => {
      begin();
    };
  }, [reload, begin, key]);
  return { ...state, reload };
}
