import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';

interface PageState<Content> {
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
  const [state, setState] = useState<PageState<Content>>({ key, loading: true, error: '' });
  const latest = useLatest({ load, shown: state.content });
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
      const content = await latest.current.load();
      if (isCurrent()) setState({ key, content, loading: false, error: '' });
    } catch (error) {
      Logger.warn('Loading a content page failed', error);
      if (!isCurrent()) return;
      const message = I18nService.t('common:pageFailed');
      // A shown page stays.
      if (latest.current.shown) AlertHelper.error({ message });
      setState((now) => ({ ...now, loading: false, error: now.content ? '' : message }));
    }
  }, [begin, key, latest]);

  useEffect(() => {
    reload();
    return () => {
      begin();
    };
  }, [reload, begin]);
  const { content, loading, error } = state.key === key ? state : LOADING;
  return { content, loading, error, reload };
}
