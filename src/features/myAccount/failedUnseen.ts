import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/**
 * A failure stands beside the fields that were sent. Whoever has left them meanwhile reads it as a notice, unless
 * somebody else shops by now.
 */
export function failedUnseen({ isFocused }: AppNavigation, isOver: () => boolean, text: TextKey): boolean {
  if (isFocused()) return false;
  if (!isOver()) AlertHelper.error({ message: I18nService.t(text) });
  return true;
}
