export const EXPERIENCES = { online: 'ONLINE', inStore: 'IN_STORE' } as const;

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
