import { I18nService } from '@/i18n/I18nService';
import { flagOf } from '@/utils/flagOf';

/** A line about an offer, worded by the personalisation engine for this shopper. */
export interface Offer {
  /** Markup. */
  text: string;
  colour: string;
  /** Empty for messages without a link. */
  link: string;
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** Returns nothing when the settings have no text in the shopper's language. */
export function offerOf(settings: Record<string, unknown>): Offer | undefined {
  const { promo_msg_en, promo_msg_ar, promo_bg_color, promo_navigation, promo_link } = settings;
  const text = textOf(I18nService.select({ ltr: promo_msg_en, rtl: promo_msg_ar }));
  if (!text) return undefined;
  // Editors may also write where the link leads.
  const leadsOn = Boolean(promo_navigation) && flagOf(promo_navigation) !== false;
  return { text, colour: textOf(promo_bg_color), link: leadsOn ? textOf(promo_link) : '' };
}
