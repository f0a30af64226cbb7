import { I18nService } from '@/i18n/I18nService';

/** Number of shoppers who lately bought a product, put it into their baskets or looked at it. */
interface Proof {
  count: number;
  lookbackMinutes: number;
  proofType: string;
}

const TEXTS = {
  purchase: 'discovery:socialProofingPurchased',
  cart: 'discovery:socialProofingCart',
} as const;

function periodText(minutes: number): string {
  if (minutes < 0) return '';
  const hours = Math.max(1, Math.floor(minutes / 60));
  return hours > 24
    ? I18nService.t('discovery:withinDays', { count: Math.floor(hours / 24) })
    : I18nService.t('discovery:withinHours', { count: hours });
}

/** The line under a product; empty when there is nothing to show. */
export function socialProofText(proof: Proof | null | undefined): string {
  if (!proof || proof.count < 1) return '';
  const key = TEXTS[proof.proofType as keyof typeof TEXTS] ?? 'discovery:socialProofingView';
  return I18nService.t(key, { count: proof.count, within: periodText(proof.lookbackMinutes) }).trimEnd();
}
