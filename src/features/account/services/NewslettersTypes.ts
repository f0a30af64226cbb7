import type { ConceptSubscription, Subscription } from '../models/Subscription';

export type Communication = ConceptSubscription['subscriptionPayload'];

export interface Newsletters {
  load(email: string): Promise<Subscription>;
  save(communications: Communication[], email: string): Promise<{ subscriptionResult?: boolean }>;
}
