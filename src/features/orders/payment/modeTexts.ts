import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { imageNamed } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';
import { modeLooks, paymentModes } from './paymentModes';

const lookOf = (code = '') => modeLooks.find(([known]) => known === code)?.[1];

const OMANNET_CARDS = ['visa', 'mastercard', 'master'];

export type ModePicture = Picture | { uri: string };

/** The picture of a way to pay, of a card's network or of a wallet, in whatever case its code comes. */
export function getPaymentModeImage(code = '', provider = ''): ModePicture | undefined {
  const wanted = code.toLowerCase();
  if (isHybris && provider.toLowerCase() === 'omannet' && OMANNET_CARDS.includes(wanted)) {
    return imageNamed('omanNetLogo');
  }
  const remote = wanted === 'visa' && ConfigHelper.getPaymentLogo('visa');
  if (remote) return { uri: remote };
  const { image } = modeLooks.find(([known]) => known.toLowerCase() === wanted)?.[1] ?? {};
  return image ? imageNamed(typeof image === 'string' ? image : image[I18nService.isRTL ? 1 : 0]) : undefined;
}

/** A way to pay without a name of its own is called by its code in one root, and not at all in the other. */
export function paymentModeTitle(code: string, emiCount = 0): string {
  const title = lookOf(code)?.title;
  if (title) return I18nService.t(title, { emiCount });
  return isHybris ? '' : code;
}

export function getPaymentModeDescription(code: string, country = '', emiCount = 0): string {
  if (code === paymentModes.PAYPAL && country === 'in')
    return I18nService.t('checkOut:payNowWithPaypalAccount');
  const description = lookOf(code)?.description;
  return description ? I18nService.t(description, { emiCount }) : '';
}

export function getPaymentModeSubtitle(code: string): string {
  const subtitle = lookOf(code)?.subtitle;
  return subtitle ? I18nService.t(subtitle) : '';
}

export const getPaymentModeNameForGA = (code: string): string => lookOf(code)?.reportedAs ?? code;
