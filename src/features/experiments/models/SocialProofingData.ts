import { I18nService } from '@/i18n/I18nService';
import { MonetateAppAction } from '@/models/MonetateJson';
import { number, text } from '@/models/model';

/** Number of shoppers who lately bought a product, put it into their baskets or looked at it. */
class SocialProofingData extends MonetateAppAction.with('SocialProofingData', {
  count: number(-1),
  lookbackMinutes: number(-1),
  proofType: text(),
  message: text().withSetter(),
}) {}

const TEXTS = {
  purchase: 'discovery:socialProofingPurchased',
  cart: 'discovery:socialProofingCart',
} as const;

type Proof = Pick<SocialProofingData, 'count' | 'lookbackMinutes' | 'proofType'>;

function within(minutes: number): string {
  if (minutes < 0) return '';
  const hours = Math.max(1, Math.floor(minutes / 60));
  return hours > 24
    ? I18nService.t('discovery:withinDays', { count: Math.floor(hours / 24) })
    : I18nService.t('discovery:withinHours', { count: hours });
}

/** The line under a product; empty when there is nothing to boast of. */
export function socialProofText(proof: Proof | null | undefined): string {
  if (!proof || proof.count < 1) return '';
  const key = TEXTS[proof.proofType as keyof typeof TEXTS] ?? 'discovery:socialProofingView';
  return I18nService.t(key, { count: proof.count, within: within(proof.lookbackMinutes) }).trimEnd();
}
