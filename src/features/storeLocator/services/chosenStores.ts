import { copyWith, readModel, writeModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { acceptedFields } from '@/store/acceptedFields';
import type { CustomerDefaultPos } from '../models/CustomerDefaultPos';

const changes = acceptedFields('default stores');
/** Broadleaf has one store for all brands. */
const EVERY_BRAND = 'every brand';

/** Default stores that were chosen on this phone, for lists that don't show them yet. */
export const chosenStores = {
  noteAfter: <Answer>(request: Promise<Answer>, store: StoreModel, conceptCode = EVERY_BRAND) =>
    changes.noteAfter(request, () => ({ [conceptCode]: writeModel(store) })),
  applyTo(entries: CustomerDefaultPos[]): CustomerDefaultPos[] {
    const stores = changes.applyTo<Partial<Record<string, object>>>({});
    return entries.map((entry) => {
      const store = stores[entry.concept.code] ?? stores[EVERY_BRAND];
      return store ? copyWith(entry, { defaultPOS: readModel(StoreModel, store) }) : entry;
    });
  },
};
