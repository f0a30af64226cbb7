import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { OnBoardingLogo } from './OnBoardingLogo';

/** Only Razzel's shops have the new design, in the Broadleaf root. */
export const useIsDynamicPage = (): boolean => false;

/** The head of the department step. */
export const PrelandingHeader = () => (
  <>
    <StatusBarColor />
    <OnBoardingLogo />
  </>
);
