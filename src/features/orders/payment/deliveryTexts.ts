import { I18nService } from '@/i18n/I18nService';

/** Ordinal endings and the word "days" say nothing in another language. */
const withoutEndings = (text: string): string => text.replace(/st|nd|rd|th|days/g, '');

const monthName = (month: string): string => I18nService.tComputed(`common:month${month}`);

/** The back end describes deliveries in English only: "24th Dec Thu between 9am and 12pm", "2 - 3 days". */
export function getLocalizedDescriptionForGDMS(description: string, language: string): string {
  if (language === 'en' || !description) return description;
  const bare = withoutEndings(description);
  const words = description.split(' ');
  if (/[a-z]/i.test(bare) && words.length > 2 && Number.isNaN(Number(words[2]))) {
    return I18nService.t('checkOut:estimatedDelivery', {
      date: withoutEndings(words[0]),
      month: monthName(words[1]),
      time: [words[5], words[4], words[3]].join(''),
    });
  }
  const letters = /[a-z]+/i.exec(bare)?.[0];
  return letters ? bare.replace(/[a-z]+/gi, monthName(letters)) : bare;
}

const TITLES = {
  'Standard Delivery': 'checkOut:standardDelivery',
  'Furniture Delivery': 'checkOut:Concept_Delivery_Standard_1',
} as const;

/** A delivery's English title in the shopper's language; one that is not known stays. */
export const getLocalizedTitleForGDMS = (title: string): string =>
  Object.hasOwn(TITLES, title) ? I18nService.t(TITLES[title as keyof typeof TITLES]) : title;

export const getLocalizedDescriptionForNonGDMS = getLocalizedDescriptionForGDMS;

/** A collection point's message holds its times in braces. */
export const formatFodelMsg = (message = ''): string => message.replace(/[{}]/g, '').trim();

const KNET_STATES = {
  CAPTURED: 'checkOut:knetCaptured',
  'NOT CAPTURED': 'checkOut:knetNotCaptured',
} as const;

export const getKnetApplePayPaymentStatus = (state = ''): string =>
  Object.hasOwn(KNET_STATES, state) ? I18nService.t(KNET_STATES[state as keyof typeof KNET_STATES]) : '';
