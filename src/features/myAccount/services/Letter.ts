import { isHybris } from '@/root';

/** What the letter is about, in each back end's own words. */
export const EXPERIENCES = isHybris
  ? ({ online: 'ONLINE', inStore: 'INSTORE' } as const)
  : ({ online: 'online', inStore: 'instore' } as const);

/** What the shopper writes to customer care. */
export interface Letter {
  experience: string;
  fullName: string;
  email: string;
  /** Without the dialling code. */
  mobileNumber: string;
  feedback: string;
  city: string;
  /** The topic's code. */
  queries: string;
  storeName: string;
  varnelRewardNumber: string;
}
