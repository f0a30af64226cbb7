import { useTranslation as useTexts } from 'react-i18next';
import { I18nService } from './I18nService';

const options = { i18n: I18nService.instance };

/** Redraws after a change of language. Unknown keys are type errors. */
export const useTranslation = () => {
  const { t, i18n } = useTexts(undefined, options);
  return { t: t as unknown as typeof I18nService.t, i18n };
};
