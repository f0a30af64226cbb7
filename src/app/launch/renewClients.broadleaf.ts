import { dropHeldClients } from '@/api/broadleaf/heldClient';
import { HybrisClient } from '@/api/HybrisClient';

/** Called after each load of the configuration, which may change hosts and time-outs. */
export function renewClients(): void {
  HybrisClient.updateClient();
  dropHeldClients();
}
