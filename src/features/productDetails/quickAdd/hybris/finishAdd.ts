import { AlertHelper } from '@/components/notice/AlertHelper';
import type { AddedArticle, QuickAddProps, SheetChoice } from '@/features/cart/quickAdd/quickAddSheet';
import { I18nService } from '@/i18n/I18nService';

/** Tells the shopper that the product is in the basket. */
export function finishAdd(
  { onAdded, showNotice, onClose }: QuickAddProps,
  added: AddedArticle,
  choice?: SheetChoice,
): void {
  onAdded?.(choice);
  if (showNotice) showNotice(added);
  else AlertHelper.success({ message: I18nService.t('discovery:addedListed', { product: added.name }) });
  onClose();
}
