import { dropHeldClients } from '@/api/broadleaf/heldClient';
import { HybrisClient } from '@/api/HybrisClient';

/** After each load of the configuration: it may name other hosts and time-outs. */
export function renewClients(): void {
  HybrisClient.updateClient();
  dropHeldClients();
}
