import { useEffect, useState } from 'react';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { prepareStorage } from '@/storage/prepareStorage';
import { Logger } from '@/utils/Logger';

async function prepare(): Promise<void> {
  await prepareStorage();
  await LocaleService.load();
  await I18nService.init();
}

/** True once stored settings and the language's texts are there, without which nothing can be drawn. */
export function useStartUp(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    prepare()
      .catch((error) => Logger.error('The start was incomplete', error))
      .finally(() => setReady(true));
  }, []);
  return isReady;
}
