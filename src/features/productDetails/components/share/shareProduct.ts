/*
 * Passes the product to `shareLink` and its outcome to the caller, where a copied link counts as
 * shared too.
 */
import { shareLink } from '@/components/notice/shareLink';
import type { ShareTarget } from '@/platform/ShareTypes';

/** Shares a product and reports the result. */
export async function shareProduct(
  product: ShareTarget,
  report: (isShared: boolean, detail: string) => void,
): Promise<void> {
  const outcome = await shareLink(product);
  report(outcome === 'shared' || outcome === 'copied', outcome);
}
