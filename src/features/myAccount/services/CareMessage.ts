import { isHybris } from '@/root';

/** Subjects in the words of each back end. */
export const EXPERIENCES = isHybris
  ? ({ online: 'ONLINE', inStore: 'INSTORE' } as const)
  : ({ online: 'online', inStore: 'instore' } as const);

/** A message to customer care. */
export interface CareMessage {
  experience: string;
  fullName: string;
  email: string;
  /** The number without its dialling code. */
  mobileNumber: string;
  feedback: string;
  city: string;
  /** The topic's code. */
  queries: string;
  storeName: string;
  varnelRewardNumber: string;
}
