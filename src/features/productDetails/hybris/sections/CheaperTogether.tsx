import { useTranslation } from '@/i18n/useTranslation';
import { packagePrice } from '../packagePrice';
import type { PageFacts } from '../pageFacts';
import { SetForSale } from './SetForSale';

/** Products that are cheaper together with this one, as long as the joint price is lower for this shopper today. */
export function CheaperTogether({ page }: PageFacts) {
  const { t } = useTranslation();
  const { price: ownPrice, ...set } = page.look.together;
  const today = set.parts.map((part) => ({ ...part, wasPrice: 0 }));
  const prices = packagePrice(today, { sumsUp: false, ownPrice });
  if (prices.wasPrice === 0) return null;
  return <SetForSale {...set} {...prices} page={page} title={t('discovery:buyTogether')} name="Together" />;
}
