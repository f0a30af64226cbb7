import { CmsPageService } from '@/features/content/services/CmsPageService';
import type { CardPromo } from '../../checkout/CheckoutServiceTypes';
import { escapeHtml } from '../buildSelfSubmittingPage';

/** A bank's discount as editors write it, in the form of those that the back end names. */
export async function loadEditorsPromo(): Promise<CardPromo[]> {
  const { title, content = [], linkText, url } = (await CmsPageService.getCardPromotion()) ?? {};
  if (!title) return [];
  const lines = content.map((line) => `<li>${escapeHtml(line)}</li>`).join('');
  const link = url ? `<a href="${escapeHtml(url)}">${escapeHtml(linkText || url)}</a>` : '';
  return [{ description: title, tooltipDescription: `<ul>${lines}</ul>${link}` }];
}
