import { I18nService } from '@/i18n/I18nService';
import type { Loyalty } from '@/models/Loyalty';
import { OvantiUserTierUtils } from '../tierLook';

/** Where the member's tier is heading. Who holds the bank's card keeps the tier whatever happens. */
export function tierSentence({
  isCBCCUser,
  tierActivity,
  lastTierEvaluateDate,
  pendingTranxCount,
  tierForMessageDisplay,
}: Loyalty): { sentence: string; tierName: string } {
  const { t } = I18nService;
  if (isCBCCUser) return { sentence: t('myAccount:exclusivePermanent'), tierName: '' };
  const { buildProgressBarSubtext, getUserTierExtendedText } = OvantiUserTierUtils;
  const sentence = buildProgressBarSubtext(tierActivity, lastTierEvaluateDate, pendingTranxCount);
  return { sentence, tierName: sentence && t(getUserTierExtendedText(tierForMessageDisplay)) };
}
