import { I18nService } from '@/i18n/I18nService';
import { textLanguage } from '@/i18n/textLanguage';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';

/**
 * A value that follows concept, language, direction and phone system. It is built when it is first read,
 * never while a module is being imported, and again only when one of these has changed.
 */
export function perSetting<T>(build: () => T): () => T {
  let built: { value: T } | undefined;
  let concept: string;
  let language: string;
  let isRTL: boolean;
  let os: string;
  return () => {
    if (
      !built ||
      concept !== BuildConfig.CONCEPT ||
      language !== textLanguage.current() ||
      isRTL !== I18nService.isRTL ||
      os !== Device.os
    ) {
      concept = BuildConfig.CONCEPT;
      language = textLanguage.current();
      isRTL = I18nService.isRTL;
      os = Device.os;
      built = { value: build() };
    }
    return built.value;
  };
}
