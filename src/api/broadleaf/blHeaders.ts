import { ConfigHelper } from '@/config/ConfigHelper';

type Headers = Record<string, string>;

/** The headers by which the Broadleaf services know shop, prices and cart. Each call takes those it needs. */
export const blHeaders = {
  context: (): Headers => ({
    'X-Context-Request': JSON.stringify({
      applicationId: ConfigHelper.getApplicationId(),
      tenantId: ConfigHelper.getTenantId(),
      customerContextId: ConfigHelper.getCustomerContextId(),
    }),
  }),
  priceContext: (): Headers => ({
    'X-Price-Context': JSON.stringify({
      locale: ConfigHelper.getHeaderLocale(),
      currency: ConfigHelper.getBLCAPICurrencyCode(),
    }),
  }),
  cart: ({ version, guestToken }: { version?: number; guestToken?: string }): Headers => ({
    ...(version !== undefined && { 'X-Cart-Version': String(version) }),
    ...(guestToken && { 'X-Guest-Token': guestToken }),
  }),
  /** The version that the card is to have after the change. */
  savedCard: (version = 0): Headers => ({ 'X-SavedPayment-Version': String(version + 1) }),
};
