import { ConfigHelper } from '@/config/ConfigHelper';
import { Device } from '@/platform/Device';
import { codeBundleId } from '@/utils/codeBundleId';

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
  /** For what all apps of the shop share, like a product's reviews. */
  tenant: (): Headers => ({
    'X-Context-Request': JSON.stringify({ tenantId: ConfigHelper.getTenantId() }),
  }),
  /** Id of the device. Changes of delivery and payment are checked by it. */
  device: async (): Promise<Headers> => ({
    'X-QRT-Context-Request': JSON.stringify({
      deviceId: await Device.getUniqueId(),
      appVersion: `${Device.appVersion}-${codeBundleId}`,
      platform: Device.os,
      lang: ConfigHelper.getLanguage(),
    }),
  }),
  priceContext: (): Headers => ({
    'X-Price-Context': JSON.stringify({
      locale: ConfigHelper.getHeaderLocale(),
      currency: ConfigHelper.getISOCurrencyCode(),
    }),
  }),
  cart: ({ version, guestToken }: { version?: number; guestToken?: string }): Headers => ({
    ...(version !== undefined && { 'X-Cart-Version': String(version) }),
    ...(guestToken && { 'X-Guest-Token': guestToken }),
  }),
  /** The version that the card is to have after the change. */
  savedCard: (version = 0): Headers => ({ 'X-SavedPayment-Version': String(version + 1) }),
};
