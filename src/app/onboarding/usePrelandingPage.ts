import { useCallback, useEffect, useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CMSPage } from '@/features/home/models/CMSPage';
import { CmsPageService } from '@/features/home/services/CmsPageService';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';

interface PageState {
  loading: boolean;
  error: string;
  page?: CMSPage;
}

const loading: PageState = { loading: true, error: '' };

/** The departments as editors present them to a new shopper. */
export function usePrelandingPage(): PageState & { load: () => void } {
  const [state, setState] = useState(loading);
  const load = useCallback(async () => {
    setState(loading);
    try {
      const page = await CmsPageService.getOnBoardingCmsPage(`${ConfigHelper.getSiteId()}-PrelandingPage`);
      setState({ loading: false, error: '', page });
    } catch (error) {
      Logger.warn('The departments could not be loaded', error);
      setState({ loading: false, error: I18nService.t('common:genericError') });
    }
  }, []);
  useEffect(() => {
    load();
  }, [load]);
  return { ...state, load };
}
