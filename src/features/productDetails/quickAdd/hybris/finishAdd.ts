import { AlertHelper } from '@/components/notice/AlertHelper';
import type { QuickAddProps, QuicklyAdded } from '@/features/cart/quickAdd/quickAddSheet';
import { I18nService } from '@/i18n/I18nService';

/** Tells the shopper that the product is in the basket. */
export function finishAdd({ onAdded, tell, onClose }: QuickAddProps, added: QuicklyAdded): void {
  onAdded?.();
  if (tell) tell(added);
  else AlertHelper.success({ message: I18nService.t('discovery:addedListed', { product: added.name }) });
  onClose();
}
