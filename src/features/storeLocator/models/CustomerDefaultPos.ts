import { Concept } from '@/models/Concept';
import { model, one } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';

/** The shopper's pickup store for one brand. */
export class CustomerDefaultPos extends model('CustomerDefaultPos', {
  concept: one(() => Concept),
  defaultPOS: one(() => StoreModel),
}) {
  get formattedAddressData(): string {
    return this.defaultPOS.address.formattedAddress;
  }
  get workingHours(): string {
    return this.defaultPOS.workingHours;
  }
}
