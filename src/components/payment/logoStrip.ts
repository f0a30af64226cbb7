import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { imageNamed } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';
import { theme } from '@/theme/theme';

const onPhone = (android: string, ios: string): string => (PlatformUtils.isIOS() ? ios : android);

/** Pictures with a country's ways to pay in one row. */
const STRIPS: Partial<Record<string, () => string>> = {
  ae: () => 'paymentUAE',
  sa: () => onPhone('paymentKSA', 'paymentKSAIos'),
  kw: () => 'paymentKw',
  qa: () => (I18nService.isRTL ? 'paymentQAAR' : 'paymentQAEN'),
  ...(isHybris && {
    in: () => 'paymentIN',
    ae: () => onPhone(I18nService.isRTL ? 'paymentUAE' : 'paymentDefault', 'paymentDefaultIos'),
  }),
};

const stripName = (): string => STRIPS[ConfigHelper.getCountryCode()]?.() ?? 'paymentDefault';

export const paymentLogoCollection = (): Picture | undefined => imageNamed(stripName());

/** The logos without cash on delivery, which vendors do not take. */
export function paymentLogoCollectionForDropship(): Picture | undefined {
  const name = stripName();
  if (name === 'paymentIN') return imageNamed(name);
  return imageNamed(name === 'paymentQAEN' ? 'paymentQAENDrophip' : `${name}Dropship`);
}

const HEIGHT = 28;

/** Width of the strip at its drawn height, with a default for pictures of unknown size. */
export const getPaymentLogoWidth = (strip?: Picture): number =>
  Math.min(theme.viewport.width - 32, strip ? (strip.width / strip.height) * HEIGHT : 300);
export const getPaymentLogoHeight = (): number => HEIGHT;
