import { type ConceptCode, concepts } from '../catalogue/concepts';
import { isCalled, type Store, storesOf } from '../catalogue/places';
import { type World, worldState } from '../world';
import type { Account } from './accounts';

interface Contact {
  customerName?: string;
  customerEmail?: string;
  customerMobile?: string;
}

interface Choice {
  stores: Partial<Record<ConceptCode, string>>;
  contact: Contact;
}

/** Chosen stores by account. */
const choicesOf = worldState('default stores', () => new Map<string, Choice>());

/** The stores in which a shopper collects orders, one for each brand. */
export function defaultStoresOf(world: World, { id, country }: Account) {
  const choice = choicesOf(world).get(id) ?? { stores: {}, contact: {} };
  choicesOf(world).set(id, choice);
  const openStores = (concept: ConceptCode) => storesOf(country, concept).filter(({ closed }) => !closed);
  return {
    contact: choice.contact,
    offered: openStores,
    brands: () => Object.values(concepts).filter(({ countries }) => countries.includes(country)),
    chosen: (concept: ConceptCode): Store | undefined =>
      openStores(concept).find(({ code }) => code === choice.stores[concept]),
    /** Chooses a store by any of its codes. Returns false when the brand has no such store there. */
    choose(concept: ConceptCode, name: string, contact: Contact = {}): boolean {
      const store = openStores(concept).find((one) => isCalled(one, name));
      if (!store) return false;
      choice.stores[concept] = store.code;
      Object.assign(choice.contact, contact);
      return true;
    },
  };
}
