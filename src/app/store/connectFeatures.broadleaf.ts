import { blRepositories } from '@/api/broadleaf/BLRepositories';
import { startSession } from '@/features/session/services/startSession';

/** Each is loaded when it is first asked for. */
export function connectFeatures(): void {
  startSession();
  blRepositories.provide({
    tenant: async () => (await import('@/api/broadleaf/TenantRepository')).TenantRepository,
    browse: async () => (await import('@/features/product/broadleaf/BrowseRepository')).BrowseRepository,
    cart: async () => (await import('@/features/cart/broadleaf/BLCartRepository')).BLCartRepository,
    checkout: async () => (await import('@/features/cart/broadleaf/CheckoutRepository')).CheckoutRepository,
    customer: async () =>
      (await import('@/features/account/broadleaf/BLCustomerRepository')).BLCustomerRepository,
    authentication: async () =>
      (await import('@/api/broadleaf/AuthenticationRepository')).AuthenticationRepository,
    menu: async () => (await import('@/features/home/broadleaf/MenuRepository')).MenuRepository,
    llm: async () => (await import('@/api/broadleaf/LLMRepository')).LLMRepository,
  });
}
