import { I18nService } from '@/i18n/I18nService';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { DateUtil } from '@/utils/DateUtil';
import { priceText } from '@/utils/priceText';
import type { BrandCredit } from '../models/OvantiPayBalance';
import type { SheetContent } from './WalletSheet';

export const brandNames = ({ brands }: BrandCredit): string =>
  brands.map(ConceptUtils.getConceptName).join(I18nService.t('common:comma'));

/** Brands that accept a credit, with its last day. */
export function creditDetails(credit: BrandCredit): SheetContent {
  const dates = credit.parts.flatMap(({ amount, expirationDate }) =>
    expirationDate ? `${DateUtil.dayMonthYear(expirationDate)} (${priceText(amount)})` : [],
  );
  return {
    title: I18nService.t('ovantiPayWallet:validOnConcept', { concept: brandNames(credit) }),
    details: [
      ['ovantiPayWallet:amount', priceText(credit.amount)],
      ['checkOut:expiresOn', dates.join('\n')],
    ],
  };
}
