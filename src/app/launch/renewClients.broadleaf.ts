import { dropHeldClients } from '@/api/broadleaf/heldClient';
import { CommerceClient } from '@/api/CommerceClient';

/** Called after each load of the configuration, which may change hosts and time-outs. */
export function renewClients(): void {
  CommerceClient.updateClient();
  dropHeldClients();
}
