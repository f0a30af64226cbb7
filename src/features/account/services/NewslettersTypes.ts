import type { Subscription } from '../models/Subscription';

interface Communication {
  isSelected: boolean;
  subscriptionColumnName: string;
}

export interface Newsletters {
  load(email: string): Promise<Subscription>;
  save(communications: Communication[], email: string): Promise<{ subscriptionResult?: boolean }>;
}
