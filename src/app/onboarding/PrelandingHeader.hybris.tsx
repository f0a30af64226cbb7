import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { PrelandingLogo } from './PrelandingLogo';

/** Only the other root has a page of its own look. */
export const useDynamicPage = (): boolean => false;

/** The head of the department step. */
export const PrelandingHeader = () => (
  <>
    <StatusBarColor />
    <PrelandingLogo />
  </>
);
