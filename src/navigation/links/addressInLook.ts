import { hasTokenLook } from '@/components/base/useTokenLook';
import { getState } from '@/store/getState';

type Read = () => string;

/** Some pages of the web shop have another address for shoppers who see the app's new look. */
export const addressInLook = (classic: Read, renewed: Read): string =>
  hasTokenLook(getState()) ? renewed() : classic();
