import { useEffect } from 'react';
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
  const message = error ? t('common:pageFailed') : '';
  const isShown = content !== undefined;
  useEffect(() => {
    if (isShown && message) AlertHelper.error({ message });
  }, [isShown, message]);
  return { content, loading: isLoading, error: isShown ? '' : message, reload };
}
