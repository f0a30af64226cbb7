import { blRepositories } from '@/api/broadleaf/BLRepositories';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { startSession } from '@/features/session/services/startSession';
import { sessionSteps } from '@/features/session/sessionSteps';
import { stepsOfFeatures } from './stepsOfFeatures';

/** Each is loaded when it is first asked for, but for the one that every launch needs. */
export function connectFeatures(): void {
  startSession();
  sessionSteps.provide(stepsOfFeatures);
  blRepositories.provide({
    tenant: async () => (await import('@/api/broadleaf/TenantRepository')).TenantRepository,
    browse: async () => (await import('@/features/product/broadleaf/BrowseRepository')).BrowseRepository,
    cart: async () => (await import('@/features/cart/broadleaf/BLCartRepository')).BLCartRepository,
    checkout: async () => (await import('@/features/cart/broadleaf/CheckoutRepository')).CheckoutRepository,
    customer: async () => BLCustomerRepository,
    authentication: async () =>
      (await import('@/api/broadleaf/AuthenticationRepository')).AuthenticationRepository,
    llm: async () => (await import('@/api/broadleaf/LLMRepository')).LLMRepository,
  });
}
