// biome-ignore lint/style/noRestrictedImports: here it learns which keys there are
import { useTranslation as useTexts } from 'react-i18next';
import type { I18nService } from './I18nService';

/** Draws anew after a change of language. A key that no text has is a type error. */
export const useTranslation = () => {
  const { t, i18n } = useTexts();
  return { t: t as unknown as typeof I18nService.t, i18n };
};
