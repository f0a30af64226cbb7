import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** If the shopper has left the form, shows the failure as a notice and returns true. Another shopper sees nothing. */
export function showFailureIfLeft(
  { isFocused }: AppNavigation,
  hasShopperChanged: () => boolean,
  text: TextKey,
): boolean {
  if (isFocused()) return false;
  if (!hasShopperChanged()) AlertHelper.error({ message: I18nService.t(text) });
  return true;
}
