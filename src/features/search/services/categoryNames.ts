import { I18nService } from '@/i18n/I18nService';
import { toTitleCase } from '@/utils/capitals';

const names = { ltr: new Map<string, string>(), rtl: new Map<string, string>() };
const namesInLanguage = (): Map<string, string> => I18nService.select(names);

/** Names of categories from earlier answers. An answer names only the categories below the chosen one. */
export const categoryNames = {
  note: (code: string, title: string): void => void (title && namesInLanguage().set(code, title)),
  has: (code: string): boolean => namesInLanguage().has(code),
  /** An unknown "women-home_decor" reads "Home Decor". */
  of: (code: string): string =>
    namesInLanguage().get(code) ?? toTitleCase(code.split('-').pop()?.replace(/_+/g, ' ').trim()),
};
