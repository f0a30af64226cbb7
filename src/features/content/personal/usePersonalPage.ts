import { useEffect, useState } from 'react';
import { Logger } from '@/utils/Logger';
import type { CMSPage } from '../models/CMSPage';
import type { PersonalPage } from './PersonalPage';

/**
 * Loads the engine's additions to the shown page, which never waits for them. A reloaded page keeps the last
 * additions until new ones arrive, but never those of another department or shopper.
 */
export function usePersonalPage(
  department: string,
  page: CMSPage | undefined,
  isSignedIn: boolean,
): PersonalPage | undefined {
  const reader = `${department} ${isSignedIn}`;
  const [loadedPage, setLoadedPage] = useState<{ reader: string; content?: PersonalPage }>();

  useEffect(() => {
    if (!page) return;
    let isMounted = true;
    const storePage = (content?: PersonalPage) => isMounted && setLoadedPage({ reader, content });
    import('./loadPersonalPage')
      .then(({ loadPersonalPage }) => loadPersonalPage(department, page, isSignedIn))
      .then(storePage, (error) => {
        Logger.warn('Loading the personal page failed', error);
        storePage();
      });
    return () => {
      isMounted = false;
    };
  }, [department, page, isSignedIn, reader]);

  return loadedPage?.reader === reader ? loadedPage.content : undefined;
}
