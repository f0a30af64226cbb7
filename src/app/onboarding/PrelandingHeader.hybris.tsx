import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { PrelandingLogo } from './PrelandingLogo';

/** Only Razzel's shops have the new look, in the Broadleaf root. */
export const useIsDynamicPage = (): boolean => false;

/** The head of the department step. */
export const PrelandingHeader = () => (
  <>
    <StatusBarColor />
    <PrelandingLogo />
  </>
);
