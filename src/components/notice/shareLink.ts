import { I18nService } from '@/i18n/I18nService';
import { Share } from '@/platform/Share';
import type { Shared, ShareTarget } from '@/platform/ShareTypes';
import { AlertHelper } from './AlertHelper';

/** Shares a link, and tells the shopper when it was copied or sharing has failed. */
export async function shareLink(target: ShareTarget): Promise<Shared> {
  const outcome = await Share.open(target);
  if (outcome === 'copied') AlertHelper.success({ message: I18nService.t('common:linkCopied') });
  if (outcome === 'failed') AlertHelper.error({ message: I18nService.t('common:genericError') });
  return outcome;
}
