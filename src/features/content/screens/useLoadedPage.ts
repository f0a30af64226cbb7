import { useEffect } from 'react';
import { isMissing } from '@/api/isMissing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useRequest } from '@/store/useRequest';

/** The content of one screen. A shown page stays when it can't be loaded again; another key is another page. */
export function useLoadedPage<Content>(load: (key: string) => Promise<Content>, key: string) {
  const { t } = useTranslation();
  const { data: content, error, isLoading, reload } = useRequest(load, key);
  useEffect(() => {
    reload();
  }, [reload]);
  const isGone = isMissing(error);
  const message = error ? t(isGone ? 'common:pageGone' : 'common:pageFailed') : '';
  const isShown = content !== undefined;
  useEffect(() => {
    if (isShown && message) AlertHelper.error({ message });
  }, [isShown, message]);
  return {
    content,
    loading: isLoading,
    error: isShown ? '' : message,
    reload,
    /** Undefined for a page that editors have taken down. */
    retry: isGone ? undefined : reload,
  };
}
