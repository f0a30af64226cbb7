import type { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import type { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import type { MenuRepository } from '@/features/home/broadleaf/MenuRepository';
import type { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { providedLater } from '@/utils/providedLater';
import type { AuthenticationRepository } from './AuthenticationRepository';
import type { LLMRepository } from './LLMRepository';
import type { TenantRepository } from './TenantRepository';

export interface BLRepositories {
  tenant: typeof TenantRepository;
  browse: typeof BrowseRepository;
  cart: typeof BLCartRepository;
  checkout: typeof CheckoutRepository;
  customer: typeof BLCustomerRepository;
  authentication: typeof AuthenticationRepository;
  menu: typeof MenuRepository;
  llm: typeof LLMRepository;
}

export type BLRepositoryTable = { [Name in keyof BLRepositories]?: () => Promise<BLRepositories[Name]> };

/** How each is loaded. Filled by the app, which knows the features that they belong to. */
export const blRepositories = providedLater<BLRepositoryTable>();

/** An operation by its repository and its name there. */
export type BLOperationName = {
  [Name in keyof BLRepositories]: readonly [Name, keyof BLRepositories[Name]];
}[keyof BLRepositories];

export type BLOperation<Name extends BLOperationName> = Name extends readonly [
  infer Repository extends keyof BLRepositories,
  infer Member,
]
  ? BLRepositories[Repository][Member & keyof BLRepositories[Repository]]
  : never;

type AnyOperation = (...values: unknown[]) => Promise<unknown>;

/** Calls one operation of a repository. */
export async function callRepository(
  name: keyof BLRepositories,
  member: string,
  values: unknown[],
): Promise<unknown> {
  const repository = (await blRepositories.current()?.[name]?.()) as Partial<Record<string, AnyOperation>>;
  const operation = repository?.[member];
  if (!operation) throw new Error(`The ${name} repository has no ${member} in this build`);
  return operation(...values);
}
