import { type ComponentType, useEffect, useState } from 'react';
import { LocaleService } from '@/i18n/LocaleService';
import type { LocaleRecord } from '@/i18n/localeRecord';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Draws a component once the shopper's country and language are known, and again when the language changes.
 * A locale that the parent gives comes first.
 */
export function withLocale<Own extends { locale?: LocaleRecord }>(Component: ComponentType<Own>) {
  return function WithLocale(props: Omit<Own, 'locale'> & { locale?: LocaleRecord }) {
    const { i18n } = useTranslation();
    const [locale, setLocale] = useState<LocaleRecord>();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the record holds the language's own texts
    useEffect(() => {
      let isGone = false;
      LocaleService.getLocaleHelper().then((found) => {
        if (!isGone) setLocale(found);
      });
      return () => {
        isGone = true;
      };
    }, [i18n.language]);
    return locale ? <Component locale={locale} {...(props as Own)} /> : null;
  };
}
