import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import type { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { AuthenticationRepository } from './AuthenticationRepository';
import type { LLMRepository } from './LLMRepository';
import type { TenantRepository } from './TenantRepository';

/** A repository whose feature is not there yet: any operation may be asked for, none answers. */
interface Unbuilt {
  unbuilt: true;
}

export interface BLRepositories {
  tenant: typeof TenantRepository;
  browse: typeof BrowseRepository;
  cart: typeof BLCartRepository;
  checkout: Unbuilt;
  customer: typeof BLCustomerRepository;
  authentication: typeof AuthenticationRepository;
  menu: Unbuilt;
  giftCard: Unbuilt;
  llm: typeof LLMRepository;
}

const unbuilt = (feature: string) => async (): Promise<never> => {
  throw new Error(`The ${feature} repository is not part of this build`);
};

/**
 * Each is loaded when it is first asked for, but for the two that every launch needs. A feature puts its own in
 * here: its type above and its import below.
 */
export const blRepositories: { [Name in keyof BLRepositories]: () => Promise<BLRepositories[Name]> } = {
  tenant: async () => (await import('./TenantRepository')).TenantRepository,
  browse: async () => (await import('@/features/product/broadleaf/BrowseRepository')).BrowseRepository,
  cart: async () => (await import('@/features/cart/broadleaf/BLCartRepository')).BLCartRepository,
  checkout: unbuilt('checkout'),
  customer: async () => BLCustomerRepository,
  authentication: async () => AuthenticationRepository,
  menu: unbuilt('menu'),
  giftCard: unbuilt('gift card'),
  llm: async () => (await import('./LLMRepository')).LLMRepository,
};

type AnyOperation = (...values: unknown[]) => Promise<unknown>;

export type BLOperation<
  Name extends keyof BLRepositories,
  Member extends string,
> = BLRepositories[Name] extends Unbuilt
  ? AnyOperation
  : Member extends keyof BLRepositories[Name]
    ? BLRepositories[Name][Member]
    : AnyOperation;

/** Calls one operation of a repository. */
export async function callRepository(
  name: keyof BLRepositories,
  member: string,
  values: unknown[],
): Promise<unknown> {
  const repository = (await blRepositories[name]()) as unknown as Partial<Record<string, AnyOperation>>;
  return (repository[member] ?? unbuilt(`${name} ${member}`))(...values);
}
