import { useCallback, useEffect, useRef, useState } from 'react';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';

interface Loaded<Content> {
  /** Key of the content. */
  key: string;
  content?: Content;
  loading: boolean;
  error: string;
}

const LOADING = { content: undefined, loading: true, error: '' };

/**
 * Loads the content of one screen, and again on request. Another key is another page. Answers after the screen has
 * closed are dropped.
 */
export function useLoadedPage<Content>(load: () => Promise<Content>, key: string) {
  const [state, setState] = useState<Loaded<Content>>({ key, loading: true, error: '' });
  const latest = useRef(load);
  latest.current = load;
  const [begin] = useState(latestOnly);

  const reload = useCallback(async () => {
    const isCurrent = begin();
    setState((now) => ({
      key,
      content: now.key === key ? now.content : undefined,
      loading: true,
      error: '',
    }));
    try {
      const content = await latest.current();
      if (isCurrent()) setState({ key, content, loading: false, error: '' });
    } catch (error) {
      Logger.warn('A content page was not loaded', error);
      if (isCurrent()) setState({ key, loading: false, error: I18nService.t('common:pageFailed') });
    }
  }, [begin, key]);

  useEffect(() => {
    reload();
    return () => {
      begin();
    };
  }, [reload, begin]);
  const { content, loading, error } = state.key === key ? state : LOADING;
  return { content, loading, error, reload };
}
