import { hasTokenDesign } from '@/components/base/useTokenDesign';
import { getState } from '@/store/getState';

type Read = () => string;

/** Some pages of the web shop have another address for shoppers who see the app's new design. */
export const addressInDesign = (classic: Read, renewed: Read): string =>
  hasTokenDesign(getState()) ? renewed() : classic();
