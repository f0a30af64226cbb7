import StatusBarColor from '@/components/toolbar/StatusBarColor';
import { PrelandingLogo } from './PrelandingLogo';

/** The head of the department step. */
export const PrelandingHeader = () => (
  <>
    <StatusBarColor />
    <PrelandingLogo />
  </>
);
