import { useEffect } from 'react';
import { useRequest } from '@/store/useRequest';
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
  const { data, reload } = useRequest(
    async () => page && (await import('./loadPersonalPage')).loadPersonalPage(department, page, isSignedIn),
    `${department} ${isSignedIn}`,
  );
  useEffect(() => {
    if (page) reload();
  }, [page, reload]);
  return data;
}
