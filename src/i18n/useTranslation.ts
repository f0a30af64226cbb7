// biome-ignore lint/style/noRestrictedImports: here it learns which keys there are
import { useTranslation as useTexts } from 'react-i18next';
import type { I18nService } from './I18nService';

/** Redraws after a change of language. Unknown keys are type errors. */
export const useTranslation = () => {
  const { t, i18n } = useTexts();
  return { t: t as unknown as typeof I18nService.t, i18n };
};
