import { I18nService } from '@/i18n/I18nService';
import type { Loyalty } from '@/models/Loyalty';
import { OvantiUserTiers, OvantiUserTierUtils } from '../tierLook';

/** Tells which tier comes next. Holders of the bank's card keep theirs. */
export function tierSentence({
  isCBCCUser,
  tierActivity,
  lastTierEvaluateDate,
  pendingTranxCount,
  tierForMessageDisplay,
}: Loyalty): { sentence: string; tierName: string } {
  const { t } = I18nService;
  if (isCBCCUser) return { sentence: t('myAccount:exclusivePermanent'), tierName: '' };
  const { buildProgressBarSubtext, getUserTierDisplayTextKey } = OvantiUserTierUtils;
  const sentence = buildProgressBarSubtext(tierActivity, lastTierEvaluateDate, pendingTranxCount);
  return {
    sentence,
    tierName: sentence && t(getUserTierDisplayTextKey(tierForMessageDisplay || OvantiUserTiers.PLATINUM)),
  };
}
