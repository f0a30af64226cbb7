import { useOptionalData } from '@/store/useOptionalData';
import type { CMSPage } from '../models/CMSPage';
import type { PersonalPage } from './PersonalPage';

/**
 * Loads the engine's additions to the shown page, which never waits for them. A reloaded page keeps the last
 * additions until new ones arrive, but never those of another department or shopper.
 */
export const usePersonalPage = (
  department: string,
  page: CMSPage | undefined,
  isSignedIn: boolean,
): PersonalPage | undefined =>
  useOptionalData(
    async () => page && (await import('./loadPersonalPage')).loadPersonalPage(department, page, isSignedIn),
    page ? `${department} ${isSignedIn}` : '',
    undefined,
    page,
  );
