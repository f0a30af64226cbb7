import type { Address } from '@/models/Address';

export interface BookCalls {
  /** Gives what the service answers, perhaps without an id. */
  add(address: Address): Promise<Address>;
  change(address: Address): Promise<unknown>;
  makeDefault(address: Address): Promise<unknown>;
  remove(id: string): Promise<unknown>;
}
