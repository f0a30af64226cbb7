import { I18nService } from '@/i18n/I18nService';
import { StringUtils } from '@/utils/StringUtils';

const names = { ltr: new Map<string, string>(), rtl: new Map<string, string>() };
const known = (): Map<string, string> => I18nService.select(names);

/** What categories are called, as answers have told: one names only those below the category that is chosen. */
export const categoryNames = {
  note: (code: string, title: string): void => void (title && known().set(code, title)),
  of: (code: string): string =>
    known().get(code) ?? StringUtils.convertToReadableFormat(code.split('-').pop() ?? ''),
};
