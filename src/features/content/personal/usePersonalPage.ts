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
  const [known, setKnown] = useState<{ reader: string; content?: PersonalPage }>();

  useEffect(() => {
    if (!page) return;
    let isWanted = true;
    const keep = (content?: PersonalPage) => isWanted && setKnown({ reader, content });
    import('./loadPersonalPage')
      .then(({ loadPersonalPage }) => loadPersonalPage(department, page, isSignedIn))
      .then(keep, (error) => {
        Logger.warn('Loading the personal page failed', error);
        keep();
      });
    return () => {
      isWanted = false;
    };
  }, [department, page, isSignedIn, reader]);

  return known?.reader === reader ? known.content : undefined;
}
