import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Shows a failure as a notice to a shopper who has left the form meanwhile, unless another shopper has come. */
export function failedUnseen(
  { isFocused }: AppNavigation,
  hasShopperChanged: () => boolean,
  text: TextKey,
): boolean {
  if (isFocused()) return false;
  if (!hasShopperChanged()) AlertHelper.error({ message: I18nService.t(text) });
  return true;
}
