/*
 * Hands a title and link to the platform's share dialogue, shows a notice when the link was copied
 * or sharing failed, and reports the outcome.
 */
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { Share } from '@/platform/Share';

interface Shareable {
  title: string;
  url: string;
}

/** Shares a product and reports the result. */
export async function shareProduct(
  { title, url }: Shareable,
  report: (isShared: boolean, detail: string) => void,
): Promise<void> {
  const outcome = await Share.open({ title, url });
  if (outcome === 'copied') AlertHelper.success({ message: I18nService.t('common:linkCopied') });
  if (outcome === 'failed') AlertHelper.error({ message: I18nService.t('common:genericError') });
  // A copied link counts as shared; any other outcome reports false, with the outcome itself as
  // detail.
  report(outcome === 'shared' || outcome === 'copied', outcome);
}
